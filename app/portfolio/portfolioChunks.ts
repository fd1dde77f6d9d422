/*
 * Looks up one holding among the chunks of a portfolio summary and tells whether it can be opened.
 * The finders accept a summary that is absent or has no chunks and then give undefined, so a
 * caller can pass whatever has been loaded so far. Each compares chunkType before any key, since
 * the keys differ by kind.
 */
import type { Maybe } from '../core/values/valueTests';
import type {
  AwardTypeChunk,
  PortfolioChunk,
  PortfolioSummary,
  SavingsPlanFundChunk,
  SecuritiesChunk,
} from './portfolioRecords';

export const findAwardTypeChunk = (
  summary: Maybe<PortfolioSummary>,
  awardTypePK: string,
): AwardTypeChunk | undefined =>
  summary?.chunks?.find(
    (chunk): chunk is AwardTypeChunk =>
      chunk.chunkType === 'AWARD_TYPE' && chunk.awardTypePK === awardTypePK,
  );

/**
 * The plan and the fund must both match: with plan 21 and fund 1 held, a search for plan 21 and
 * fund 2 gives undefined.
 */
export const findSavingsPlanFundChunk = (
  summary: Maybe<PortfolioSummary>,
  savingsPlanPK: string,
  fundPK: string,
): SavingsPlanFundChunk | undefined =>
  summary?.chunks?.find(
    (chunk): chunk is SavingsPlanFundChunk =>
      chunk.chunkType === 'SAVINGS_PLAN_FUND' &&
      chunk.savingsPlanPK === savingsPlanPK &&
      chunk.fundPK === fundPK,
  );

export const findSecuritiesChunk = (
  summary: Maybe<PortfolioSummary>,
): SecuritiesChunk | undefined =>
  summary?.chunks?.find((chunk): chunk is SecuritiesChunk => chunk.chunkType === 'SECURITIES');

/**
 * These kinds are matched at run time because an answer may carry a kind outside the union, such
 * as "BONDS". A new kind with a detail page needs an entry here as well as a case in
 * `findChosenChunk`.
 */
const KINDS_WITH_DETAIL: readonly PortfolioChunk['chunkType'][] = [
  'AWARD_TYPE',
  'SAVINGS_PLAN_FUND',
  'SECURITIES',
];

/** A holding of a kind that the app does not know has its row in the overview, and no more. */
export const isChunkDetailAvailable = ({ outOfBalance, chunkType }: PortfolioChunk): boolean =>
  !outOfBalance && KINDS_WITH_DETAIL.includes(chunkType);
