import { largishSegments } from './chartBar';
import { chunkChart } from './chunkChart';
import type { DisplayType } from '../displayType';
import type { AwardTypeChunk } from '../portfolioRecords';
import { testAwardType, usd } from '../testPortfolio';

test.each([
  { values: [98, 1.4, 0.6], drawn: [98] },
  { values: [50, 48.5, 1.5], drawn: [50, 48.5, 1.5] },
  { values: [50, 49, 1.5], drawn: [50, 49] },
  { values: [0, 10], drawn: [10] },
  { values: [0, 0], drawn: [] },
  { values: [], drawn: [] },
])('of $values the bar draws $drawn', ({ values, drawn }) => {
  const segments = values.map(value => ({ label: '', formattedValue: '', color: '#fff', value }));
  expect(largishSegments(segments).map(({ value }) => value)).toEqual(drawn);
});

const quantities = { totalQuantity: '1010', availableQuantity: '0', futureQuantity: '1010' };
const values = {
  totalValue: usd('30'),
  availableValue: usd('20'),
  futureValue: usd('0'),
  potentialValue: usd('10.5'),
};

test.each<[string, Partial<AwardTypeChunk>, DisplayType, boolean, readonly string[] | undefined]>([
  [
    'nothing available yet',
    { ...quantities, potentialQuantity: '0.00', valuationsVisible: false },
    'QUANTITY',
    false,
    ['Total Shares', '1,010', 'Available: 0', 'Unavailable: 1,010'],
  ],
  [
    'no available quantity told',
    { ...quantities, availableQuantity: undefined, potentialQuantity: '5' },
    'QUANTITY',
    true,
    ['Total Shares', '1,010', 'Unvested: 1,010', 'Potential: 5'],
  ],
  [
    'values',
    values,
    'VALUE',
    true,
    ['Total Value', '$30.00', 'Vested: $20.00', 'Potential: $10.50'],
  ],
  [
    'values of which some come later',
    { ...values, futureValue: usd('7'), potentialValue: usd('0') },
    'VALUE',
    false,
    ['Total Value', '$30.00', 'Available: $20.00', 'Unavailable: $7.00'],
  ],
  [
    'values that are not to be seen',
    { ...values, valuationsVisible: false },
    'VALUE',
    false,
    undefined,
  ],
])('%s', (_, chunk, displayType, isCompanyPrivate, expected) => {
  const chart = chunkChart(testAwardType(chunk), displayType, isCompanyPrivate);
  expect(
    chart && [
      chart.title.prepend,
      chart.title.text,
      ...chart.segments.map(({ label, formattedValue }) => label + formattedValue),
    ],
  ).toEqual(expected);
});
