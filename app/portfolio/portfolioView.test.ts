/*
 * Checks what the portfolio tab shows for different holdings, accounts and earlier choices, which
 * retail accounts count, and when totals are treated as failed. The first test is a table: each
 * row gives a summary, the open accounts and a choice, and the resulting view is flattened to a
 * short string for comparison. The holdings come from the builders in testPortfolio, and some rows
 * rely on the default keys and names set there.
 */
import { Platform } from 'react-native';

import type { RpcData } from '../core/store/rpcData';
import type { PortfolioTotals, RetailAccount } from './portfolioQueries';
import type { PortfolioChunk, PortfolioSummary } from './portfolioRecords';
import { choosePortfolioView, portfolioTotalsHasErrors, type ChosenChunk } from './portfolioView';
import { getOpenSupportedRetailAccounts } from './retail/retailAccounts';
import {
  testAwardType,
  testPlanFund,
  testRetailAccount,
  testSecurities,
  testSummary,
  usd,
} from './testPortfolio';

const options = testAwardType();
/**
 * Has its own key, so that a choice of "12" finds this holding and not `options`.
 */
const units = testAwardType({ awardTypePK: '12', name: 'Units' });
const unbalanced = testAwardType({ outOfBalance: true });
const plan = testPlanFund();
const securities = testSecurities();
const account = testRetailAccount();

/**
 * Called without an argument it gives a summary whose chunks are undefined, and with [] one whose
 * list is empty. Both are to count as nothing held.
 */
const loaded = (chunks?: readonly PortfolioChunk[]): RpcData<PortfolioSummary> => ({
  isLoading: false,
  isRefreshing: false,
  isError: false,
  errorText: '',
  payload: testSummary({ chunks }),
});
/**
 * A failure with no earlier answer to fall back on: the error is set and there is no payload.
 */
const failed = { ...loaded(), isError: true, payload: undefined };

const chosenUnits: ChosenChunk = { selectedChunkType: 'AWARD_TYPE', selectedAwardTypePK: '12' };
/**
 * Matches the default keys of `testPlanFund`. The rows below change one key at a time to show that
 * both are compared.
 */
const chosenPlan: ChosenChunk = {
  selectedChunkType: 'SAVINGS_PLAN_FUND',
  selectedSavingsPlanPK: '21',
  selectedFundPK: '1',
};

type Case = readonly [
  name: string,
  summary: RpcData<PortfolioSummary>,
  accounts: readonly RetailAccount[],
  chosen: ChosenChunk | undefined,
  expected: string,
];

// The rows follow the order of the decisions. A lone holding wins over an earlier choice, so
// `options` with "12" chosen still gives "only Options", while `options` beside `plan` with the
// same choice gives NOTHING. The "BONDS" row goes through `JSON.parse`, whose result is `any`,
// because the types would refuse an unknown kind.
test.each<Case>([
  ['nothing held', loaded([]), [], undefined, 'NOTHING'],
  ['no list of holdings', loaded(), [], undefined, 'NOTHING'],
  ['only an account at the firm', loaded([]), [account], undefined, 'OVERVIEW'],
  ['a failed summary', failed, [], undefined, 'OVERVIEW'],
  ['one holding', loaded([options]), [], undefined, 'only Options'],
  [
    'one holding of a kind that the app does not know',
    loaded([{ ...options, ...JSON.parse('{ "chunkType": "BONDS" }') }]),
    [],
    undefined,
    'OVERVIEW',
  ],
  [
    'one holding, also when another was chosen before',
    loaded([options]),
    [],
    chosenUnits,
    'only Options',
  ],
  ['one holding that cannot be opened', loaded([unbalanced]), [], undefined, 'OVERVIEW'],
  ['one holding beside an account', loaded([options]), [account], undefined, 'OVERVIEW'],
  ['several holdings', loaded([options, units]), [], undefined, 'OVERVIEW'],
  ['a chosen award type', loaded([options, units]), [], chosenUnits, 'Units'],
  ['a chosen fund', loaded([options, plan]), [], chosenPlan, 'Purchase Plan'],
  [
    'the same plan with another fund',
    loaded([options, plan]),
    [],
    { ...chosenPlan, selectedFundPK: '2' },
    'NOTHING',
  ],
  [
    'the same fund in another plan',
    loaded([options, plan]),
    [],
    { ...chosenPlan, selectedSavingsPlanPK: '22' },
    'NOTHING',
  ],
  [
    'the securities',
    loaded([options, securities]),
    [],
    { selectedChunkType: 'SECURITIES' },
    'Certificates',
  ],
  ['a chosen holding that is gone', loaded([options, plan]), [], chosenUnits, 'NOTHING'],
  ['a chosen holding after a failed refresh', failed, [], chosenUnits, 'ERROR'],
])('%s', (_, summary, accounts, chosen, expected) => {
  const view = choosePortfolioView(summary, accounts, chosen);
  // A holding is shown by its name, with "only " in front when it was opened without being chosen;
  // other views are shown by their type.
  const shown =
    view.type === 'CHUNK' ? `${view.isOnlyHolding ? 'only ' : ''}${view.chunk.name}` : view.type;
  expect(shown).toBe(expected);
});

test('accounts at the firm count when they are open, of a known kind, and in its own edition', () => {
  const accounts = ['ZBPW', 'ZBWC', 'VENTREL', 'OTHER'].map(holdingsType =>
    testRetailAccount({ holdingsType }),
  );
  // Of a known kind or not, it is left out for its state. Of the four open accounts the first
  // three remain, since "OTHER" is not a supported kind.
  const pending = testRetailAccount({ accountState: 'PENDING' });
  expect(getOpenSupportedRetailAccounts([pending, ...accounts])).toEqual(accounts.slice(0, 3));

  jest.replaceProperty(Platform, 'OS', 'android');
  expect(getOpenSupportedRetailAccounts(accounts)).toEqual([]);
  // Puts the replaced `Platform.OS` back, so that later tests do not run as Android.
  jest.restoreAllMocks();
});

const totals = (data: PortfolioTotals | undefined, error = false) =>
  portfolioTotalsHasErrors({ data, error, isRefreshing: false, errorText: '' });

// An amount of "0" says something, while "" and " " do not. The two amounts missing in the second
// line count as empty as well. An empty object is not a failure, and neither are data that have
// not arrived, unless the error flag is set.
test('totals that say nothing count as failed', () => {
  expect(totals({ totalValue: usd('0') })).toBe(false);
  expect(totals({ totalValue: usd(''), availableValue: usd(' ') })).toBe(true);
  expect(totals({})).toBe(false);
  expect(totals(undefined)).toBe(false);
  expect(totals(undefined, true)).toBe(true);
});
