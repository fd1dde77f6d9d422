/*
 * Checks, table by table, what a row of the overview says about a holding, first for the chunks of
 * a summary and then for retail accounts. Sections are flattened to lists of strings, with the
 * fund or share name in front when there is one, so the expected values read like the screen.
 */
import { getSummarySections, type AmountRow } from './chunkSummary';
import type { DisplayType } from '../displayType';
import type { PortfolioChunk } from '../portfolioRecords';
import type { RetailAccount } from '../portfolioQueries';
import {
  getDetailsTitle,
  getFormattedHeaderText,
  getRetailAccountSections,
} from './retailAccountSummary';
import {
  testAwardType,
  testFund,
  testPlanFund,
  testRetailAccount,
  testSecurities,
  usd,
} from '../testPortfolio';

/**
 * Fund 9 is the cash fund of the cases below; a fundPK of "unknown" stands for one missing from
 * this list.
 */
const funds = [testFund('1'), testFund('2'), testFund('9', { cash: true })];

/**
 * Joins without a separator, so the colon and space in the expected texts have to come from the
 * label itself.
 */
const written = (rows: readonly AmountRow[]) => rows.map(({ label, amount }) => label + amount);

const values = { totalValue: usd('300'), availableValue: usd('200') };
/**
 * The available quantity of 0 is deliberate input: it must still give a row, unlike a quantity
 * that is missing.
 */
const awardTypeFunds = ['1', 'unknown'].map(fundPK => ({
  fundPK,
  totalQuantity: '3000',
  availableQuantity: '0',
}));
/**
 * Carries both values and fund quantities, so one chunk serves the VALUE and the QUANTITY cases.
 */
const awards = testAwardType({ ...values, awardType: { awardTypeFunds } });
/**
 * With a single fund the name is expected to be left out.
 */
const oneFund = { awardTypeFunds: awardTypeFunds.slice(0, 1) };
const quantities = ['Total Quantity: 3,000', 'Available Quantity: 0'];
/**
 * The 30 and 20 are not set in this file; they come with the record that testPlanFund supplies.
 */
const shares = ['Total Shares: 30', 'Available Shares: 20'];
const money = ['Total Value: $300.00', 'Available Value: $200.00'];
/**
 * Only the first subtotal has an issued quantity, so by quantity just "Common: 10" remains. The
 * third has no label, so its amount stands alone as $9.00.
 */
const securities = testSecurities([
  { label: 'Common', currentValue: usd('5'), issuedQuantity: '10' },
  { label: 'Class B', currentValue: usd('7') },
  { currentValue: usd('9') },
]);

// An expected [[]] is one section without rows, and [] is no section at all. A savings plan fund
// always gives one section, even without a record, whereas awards by quantity and securities can
// give none.
test.each<[string, PortfolioChunk, DisplayType, readonly unknown[]]>([
  ['awards by value', awards, 'VALUE', [money]],
  ['without an available value', { ...awards, availableValue: undefined }, 'VALUE', [[money[0]]]],
  [
    'awards in two funds, one of them not listed',
    awards,
    'QUANTITY',
    [['F1', ...quantities], quantities],
  ],
  ['awards in one fund', { ...awards, awardType: oneFund }, 'QUANTITY', [quantities]],
  ['a fund by value', testPlanFund(values), 'VALUE', [money]],
  ['a fund by quantity', testPlanFund(values), 'QUANTITY', [shares]],
  ['cash by quantity', testPlanFund({ ...values, fundPK: '9' }), 'QUANTITY', [money]],
  [
    'cash of which only the total is told',
    testPlanFund({ fundPK: '9', totalValue: usd('300') }),
    'QUANTITY',
    [[money[0], shares[1]]],
  ],
  ['cash whose value is not told', testPlanFund({ fundPK: '9' }), 'QUANTITY', [shares]],
  ['a fund that is not listed', testPlanFund({ fundPK: 'unknown' }), 'QUANTITY', [shares]],
  [
    'a fund whose shares are not told',
    testPlanFund({
      savingsPlanFund: { savingsPlanType: 'PTPM', moneySourceBreakdownToBeShown: false },
    }),
    'QUANTITY',
    [[]],
  ],
  ['securities by value', securities, 'VALUE', [['Common: $5.00'], ['Class B: $7.00'], ['$9.00']]],
  ['securities by quantity', securities, 'QUANTITY', [['Common: 10']]],
  ['awards whose funds are missing', { ...awards, awardType: {} }, 'QUANTITY', []],
  ['awards without a record', { ...awards, awardType: undefined }, 'QUANTITY', []],
  ['a fund without a record', testPlanFund({ savingsPlanFund: undefined }), 'QUANTITY', [[]]],
  ['securities without subtotals', { ...securities, securities: {} }, 'VALUE', []],
  ['a holding of a new kind', { ...awards, chunkType: 'NEW' } as never, 'VALUE', []],
])('%s', (_, chunk, displayType, expected) => {
  // The same three funds serve all cases, so a fund name is missing because of the chunk and not
  // because the list is short.
  const sections = getSummarySections(chunk, displayType, funds);
  expect(
    sections.map(({ fund, rows }) => [...(fund ? [fund.shortName] : []), ...written(rows)]),
  ).toEqual(expected);
});

/**
 * The quantity can be replaced to try a blank one, which must be treated like a missing amount.
 */
const holding = (symbol: string, quantity = '12') => ({
  symbol,
  exchange: 'NYSE',
  quantity,
  marketValue: usd('50'),
});

// A single holding shows its $50.00 as total and as available, without a name. Of several, each is
// named, and BBB with its blank quantity keeps its name but has no amount. Null holdings give no
// sections.
test.each<[string, RetailAccount['shareHoldings'], DisplayType, string, readonly unknown[]]>([
  [
    'one kind of share',
    [holding('AAA')],
    'VALUE',
    'AAA',
    [['Total Value: $50.00', 'Available Value: $50.00']],
  ],
  [
    'several kinds',
    [holding('AAA'), holding('BBB', ' ')],
    'QUANTITY',
    'Company',
    [['AAA', 'Total Quantity: 12'], ['BBB']],
  ],
  ['no shares', null, 'VALUE', 'Company', []],
])('a retail account with %s', (_, shareHoldings, displayType, name, expected) => {
  // Heading and details title are checked on the same account, since both have to name the shares
  // in the same way.
  const account = testRetailAccount({ shareHoldings });
  expect(getFormattedHeaderText(account)).toBe(`${name} shares in Brokerage - #771`);
  expect(getDetailsTitle(account)).toBe(`${name} shares`);
  expect(
    getRetailAccountSections(account, displayType).map(section => [
      ...(section.holding ? [section.holding.symbol] : []),
      ...written(section.rows),
    ]),
  ).toEqual(expected);
});
