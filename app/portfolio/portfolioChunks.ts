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

export const isChunkDetailAvailable = ({ outOfBalance }: PortfolioChunk): boolean => !outOfBalance;
