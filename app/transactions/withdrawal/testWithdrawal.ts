/*
 * Builds withdrawals for tests out of a few keys and quantities. Funds go into a launch answer,
 * which is put into a record that the real slice has begun, and the selection of funds then runs
 * through the real reducer. Tests can thus carry on from a record as the application would have
 * it, by applying more actions to it.
 */
import type { AppAction } from '../../core/store/types';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { UnparsedNumber } from '../../core/values/unparsed';
import type { WithdrawalPreMode, WithdrawalRecord } from './withdrawalRecord';
import type {
  LaunchMoneySource,
  LaunchSavingsPlanFund,
  LaunchTranche,
  WithdrawalCreateLaunch,
} from './withdrawalAnswers';
import type { QuantityRawData } from './withdrawalQuantities';
import { withdrawalSlice } from './withdrawalSlice';

// A withdrawal under way, for tests.

export const sourceWith = (
  moneySource: string,
  held: string,
  sortedTranches: readonly LaunchTranche[] = [],
): LaunchMoneySource => ({
  moneySource,
  moneySourceLabel: moneySource,
  withdrawableIncludingRestricted: held,
  withdrawableUnrestrictedOnly: held,
  withdrawableRestrictedOnly: '0',
  sortedTranches,
});

/** Of shares, or of cash when its key names a currency. */
export const fundWith = (
  savingsPlanFundPK: string,
  change: Partial<LaunchSavingsPlanFund> = {},
): LaunchSavingsPlanFund => ({
  savingsPlanFundPK,
  fundPK: savingsPlanFundPK,
  moneySources: [sourceWith('A', '10.7')],
  eligibleToSellSharesRealtime: true,
  allowedOrderSubTypes: ['MARKET', 'LIMIT'],
  ...change,
});

/**
 * Three capitals, so USD makes a fund of cash and 11 one of shares.
 */
const isCurrency = (key: string): boolean => /^[A-Z]{3}$/.test(key);

/**
 * The key of the fund doubles as its short name, so tests can tell funds apart in what is shown.
 */
const simpleFundInfo = ({ fundPK }: LaunchSavingsPlanFund): SimpleFundInfo => ({
  fundPK,
  shortName: fundPK,
  longName: '',
  cash: isCurrency(fundPK),
  unitBased: false,
  currency: isCurrency(fundPK) ? fundPK : 'USD',
});

/** Each fund in a plan of its own. */
export const launchOf = (
  funds: readonly LaunchSavingsPlanFund[],
  change: Partial<WithdrawalCreateLaunch> = {},
): WithdrawalCreateLaunch => ({
  savingsPlans: funds.map(fund => ({
    savingsPlanPK: fund.savingsPlanFundPK,
    savingsPlanName: `Plan ${fund.savingsPlanFundPK}`,
    funds: [fund],
  })),
  simpleFundInfos: funds.map(simpleFundInfo),
  ...change,
});

/**
 * Applies the actions in turn, each to the record that the one before has left. Should an action
 * leave no record, the last one stays, so the result is never null.
 */
export const after = (rawData: WithdrawalRecord, ...actions: readonly AppAction[]) =>
  actions.reduce(
    (record, action) =>
      withdrawalSlice.reducer({ rawData: record, inFlight: true }, action).rawData ?? record,
    rawData,
  );

/** With all of its funds chosen. */
export const withdrawalOf = (
  withdrawalPreMode: WithdrawalPreMode,
  launch: WithdrawalCreateLaunch,
): WithdrawalRecord => {
  // An undefined state makes the reducer start from its initial one.
  const { rawData } = withdrawalSlice.reducer(
    undefined,
    withdrawalSlice.begin({ withdrawalPreMode }, '1001'),
  );
  if (!rawData) {
    throw new Error('The withdrawal has not begun');
  }
  // The answer is put in directly, so no request has to be run or mocked.
  const launched = { ...rawData, rpcLaunch: { ...rawData.rpcLaunch, payload: launch } };
  // These are keys of plans but are used to choose funds, which works because launchOf gives a
  // plan the key of its fund. A launch built otherwise needs the two to be equal as well.
  const keys = launch.savingsPlans?.map(({ savingsPlanPK }) => savingsPlanPK) ?? [];
  return after(launched, withdrawalSlice.set('SET_SELECTED_SPFS', keys));
};

/**
 * Keys are codes of money sources and values the text as typed. No acquisitions are specified.
 */
export const quantities = (typed: Readonly<Record<string, string>>): QuantityRawData => ({
  moneySources: Object.entries(typed).map(([moneySource, text]) => ({
    moneySource,
    quantity: new UnparsedNumber(text),
    specifiedTranches: [],
  })),
});
