/*
 * Checks the rows and links made from exercise and release records, and the rows of an election.
 * Records are reduced to the fields that matter to a case, and the resulting rows are flattened to
 * texts that also show whether a row can be opened. One test goes further: it opens the links with
 * a mocked navigator and reads what was passed to the pushed pages.
 */
import { setCurrentNavigator } from '../../../core/navigation/navigation';
import type { TxHistoryDetailSot } from './detailRecords';
import type { DetailRow } from './DetailRows';
import { bsotElectionRows } from './bsotElectionRows';
import { sotLinks, sotRows } from './sotRows';

const usd = (amount: string) => ({ amount, currency: 'USD' });

/**
 * The trailing " >" marks a row with an open handler. A link without a value therefore shows two
 * spaces before it, as in "Order:  >".
 */
const texts = (rows: readonly DetailRow[]) =>
  rows.map(({ label, value = '', open }) => `${label}: ${value}${open ? ' >' : ''}`);

/**
 * The blank name and the price of 0.00 are there to be left out: the cases that list this grant
 * expect its number, but no row for either of these. The market price of 12.5 shows up as $12.50
 * only where an ordinary release is expected to tell it.
 */
const grant = {
  grantName: ' ',
  grantNumber: 'G-17',
  grantPriceUsed: usd('0.00'),
  marketPriceAtTimeOfGrant: usd('12.5'),
};
/**
 * Equal dates are what makes a release or a historical record drop its settlement date. An
 * ordinary exercise keeps both.
 */
const sameDay = { transactionDate: '2024-01-05', settlementDate: '2024-01-05' };

test.each<[string, Partial<TxHistoryDetailSot>, readonly string[]]>([
  [
    'an exercise tells both of two equal dates',
    { txApiType: 'ISOT', ...sameDay, earlyExercise: true, fmv: usd('10') },
    [
      'Early Exercise: Yes',
      'Fair Market Value: $10.00',
      'Transaction Date: Jan 5, 2024',
      'Settlement Date: Jan 5, 2024',
    ],
  ],
  [
    'a release tells one of them, and its only grant in place',
    { ...sameDay, fmv: usd('10.12345'), grants: [grant], quantityWithFactor: '1200' },
    [
      'Grant Number: G-17',
      'Price at Time of Grant: $12.50',
      'Quantity: 1,200',
      'Release Price: $10.12345',
      'Release Date: Jan 5, 2024',
    ],
  ],
  [
    'dividends released in cash have neither quantity nor price',
    {
      listItem: { txApiType: 'BSOT', bsotMethod: 'ACCRUED_CASH_DIVIDEND_RELEASE' },
      grants: [grant],
      quantityWithFactor: '0',
      fmv: usd('10'),
      locationAtTimeOfTransaction: 'Ontario',
    },
    ['Grant Number: G-17', 'Location at Release: Ontario'],
  ],
  [
    'a record from before was entered by nobody',
    {
      txApiType: 'ISOT',
      ...sameDay,
      historical: true,
      createdInstant: '2024-01-05T10:00:00Z',
      marketPriceAtEntry: usd('9'),
      labelOverrideTransactionDate: 'Exercised on',
    },
    ['Exercised on: Jan 5, 2024'],
  ],
  [
    'a factor is told also when it is empty; several grants are not',
    { grants: [grant, grant], quantityFactorShouldBeShown: true, labelOverrideQuantityFactor: '' },
    ['Quantity Factor: '],
  ],
  [
    'a certificate opens',
    { stockCertificateNumber: 'C-1', stockCertificatePK: '9' },
    ['Stock Certificate: C-1 >'],
  ],
])('%s', (_, detail, rows) => {
  // The type stands before the spread, so a case is a release unless it names another type itself.
  // Certificates may be opened in all these cases.
  expect(texts(sotRows({ txApiType: 'BSOT', ...detail }, true))).toEqual(rows);
});

test('a certificate does not lead back to itself', () => {
  // The same record as in the last case above. Only the flag differs, so the number must stay and
  // the handler must go.
  const detail = { stockCertificateNumber: 'C-1', stockCertificatePK: '9' };
  expect(texts(sotRows({ txApiType: 'BSOT', ...detail }, false))).toEqual([
    'Stock Certificate: C-1',
  ]);
});

// The first case fixes the order of the links and the texts that depend on counts: three grants,
// one disposition, and two direction forms that are told apart as first and second. The second
// case shows that empty order and delivery records make no link, while a complete US ISO without
// dispositions still says "None". In the third, statusComplete is missing, so dispositions are not
// mentioned, and a single form is simply "Direction Form".
test.each<[string, Partial<TxHistoryDetailSot>, readonly string[]]>([
  [
    'all of them in order',
    {
      grants: [grant, grant, grant],
      usIso: true,
      statusComplete: true,
      disqualifyingDispositions: [{}],
      soldShareDeliveryInstructions: { deliveryMethodLabel: 'Broker' },
      companyExecDeliveryInstructions: { deliveryMethodLabel: 'Payroll' },
      order: { orderQuantity: '1200', limitOrder: true, limitPrice: usd('9.5') },
      directionForm1Html: '<p>1</p>',
      directionForm2Html: '<p>2</p>',
    },
    [
      'Grants: 3 grants >',
      'Disqualifying Dispositions: 1 disposition >',
      'Proceeds Delivery: Payroll',
      'Sold Share Delivery:  >',
      'Order: Sell 1,200 shares @ $9.50 >',
      'First Direction Form:  >',
      'Second Direction Form:  >',
    ],
  ],
  [
    'no dispositions, and records without fields',
    { usIso: true, statusComplete: true, order: {}, shareDeliveryInstructions: {} },
    ['Disqualifying Dispositions: None'],
  ],
  ['an exercise under way', { usIso: true, directionForm1Html: 'x' }, ['Direction Form:  >']],
])('links: %s', (_, detail, links) => {
  // Here the default type is an exercise, where the tests of the rows default to a release.
  expect(texts(sotLinks({ txApiType: 'ISOT', ...detail }, undefined))).toEqual(links);
});

test('only the delivery of proceeds tells of the control of currencies', () => {
  const dispatch = jest.fn();
  // The navigator has to be set before a link is opened, since the handlers look for the current
  // one when they push a page. Its dispatch mock records these pushes.
  setCurrentNavigator({ dispatch, goBack: jest.fn() });
  // Both kinds of delivery get this one object, so a difference between the pushed pages can only
  // come from the link that was opened.
  const delivery = { deliveryMethodLabel: 'Wire', currencyControlMessage: 'Convert first' };
  const links = sotLinks(
    {
      txApiType: 'ISOT',
      shareDeliveryInstructions: delivery,
      cashDeliveryInstructions: delivery,
    },
    undefined,
  );
  // Handlers run in the order of the links, which makes the order of the recorded calls below
  // meaningful.
  links.forEach(({ open }) => open?.());

  expect(
    dispatch.mock.calls.map(
      ([{ payload }]) => payload.params.props.deliveryInstructionsDisplay.currencyControlMessage,
    ),
  ).toEqual([undefined, 'Convert first']);
});

test('an election names the release by the words of the plan', () => {
  // With hideMarketPrice set, the $12.50 that the grant carries is missing from the expected rows.
  const election = { ...grant, hideMarketPrice: true, eventDate: '2024-01-05' };
  expect(texts(bsotElectionRows(election))).toEqual([
    'Grant Number: G-17',
    'Release Date: Jan 5, 2024',
  ]);
  // Only the presence of this one row is checked, because the other rows are covered by the exact
  // comparison above.
  expect(
    texts(bsotElectionRows({ ...election, labelOverrideTransactionDate: 'Vested on' })),
  ).toContain('Vested on: Jan 5, 2024');
});
