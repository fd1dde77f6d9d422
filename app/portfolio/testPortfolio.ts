/*
 * Builds portfolio records for tests, from single funds up to chunks, the summary and a retail
 * account. Most builders spread the caller's fields over complete defaults. The spread is shallow,
 * so a nested object that is passed in replaces the default one as a whole.
 */
import { toJsonMoney } from '../core/values/money';
import type { SimpleFundInfo } from '../core/values/simpleFundInfo';
import type { RetailAccount } from './portfolioQueries';
import type {
  AwardTypeChunk,
  PortfolioSummary,
  SavingsPlanFundChunk,
  SecuritiesChunkDetail,
} from './portfolioRecords';

export const usd = (amount: string) => toJsonMoney(amount, 'USD');

/**
 * The names follow from the key: "1" gives "F1" and "Fund 1".
 */
export const testFund = (fundPK: string, more: Partial<SimpleFundInfo> = {}): SimpleFundInfo => ({
  fundPK,
  shortName: `F${fundPK}`,
  longName: `Fund ${fundPK}`,
  cash: false,
  unitBased: false,
  ...more,
});

export const testAwardType = (more: Partial<AwardTypeChunk> = {}): AwardTypeChunk => ({
  chunkType: 'AWARD_TYPE',
  name: 'Options',
  awardTypePK: '11',
  valuationsVisible: true,
  awardType: { awardTypeFunds: [] },
  ...more,
});

/**
 * Belongs to fund "1", so `testFund('1')` makes the matching fund. Total and available differ, 30
 * against 20, which lets a test tell them apart.
 */
export const testPlanFund = (more: Partial<SavingsPlanFundChunk> = {}): SavingsPlanFundChunk => ({
  chunkType: 'SAVINGS_PLAN_FUND',
  name: 'Purchase Plan',
  savingsPlanPK: '21',
  fundPK: '1',
  valuationsVisible: true,
  savingsPlanFund: {
    savingsPlanType: 'PTPM',
    totalIncludingCai: { quantity: '30' },
    availableIncludingCai: { quantity: '20' },
    moneySourceBreakdownToBeShown: false,
  },
  ...more,
});

/**
 * Takes the subtotals alone; both totals stay at zero whatever these add up to.
 */
export const testSecurities = (subtotals: SecuritiesChunkDetail['subtotals'] = []) => ({
  chunkType: 'SECURITIES' as const,
  name: 'Certificates',
  valuationsVisible: true,
  securities: { totalCurrentValue: usd('0'), totalAmountInvested: usd('0'), subtotals },
});

export const testSummary = (more: Partial<PortfolioSummary> = {}): PortfolioSummary => ({
  ptpSummaryConfigType: 'VALUE_QUANTITY',
  valuationsVisible: true,
  simpleFundInfos: [],
  ...more,
});

export const testRetailAccount = (more: Partial<RetailAccount> = {}): RetailAccount => ({
  holdingsType: 'VENTREL',
  accountNumber: '771',
  accountType: 'Brokerage',
  accountState: 'OPENED',
  totalMarketValue: usd('100'),
  ...more,
});
