/*
 * Decides what the portfolio tab shows from the loaded summary, the open retail accounts and the
 * holding chosen before. The choice is kept as keys and looked up again in the current summary, so
 * the view shows the latest figures. The order of the checks matters: a lone holding comes first,
 * then the overview when nothing is chosen, then the chosen holding. A separate check tells
 * whether the totals are to be treated as failed.
 */
import type { RpcData } from '../core/store/rpcData';
import type { RequestReducerState } from '../core/store/requestReducer';
import { isJsonMoneyEmpty } from '../core/values/money';
import { isObjectPresent } from '../core/values/valueTests';
import {
  findAwardTypeChunk,
  findSavingsPlanFundChunk,
  findSecuritiesChunk,
  isChunkDetailAvailable,
} from './portfolioChunks';
import type { PortfolioTotals, RetailAccount } from './portfolioQueries';
import type { PortfolioChunk, PortfolioSummary } from './portfolioRecords';

/** Finds the holding that was chosen in the overview again, also after the summary was reloaded. */
export interface ChosenChunk {
  readonly selectedChunkType?: PortfolioChunk['chunkType'];
  readonly selectedAwardTypePK?: string;
  readonly selectedSavingsPlanPK?: string;
  readonly selectedFundPK?: string;
}

export type PortfolioView =
  | { readonly type: 'NOTHING' }
  | {
      readonly type: 'CHUNK';
      readonly summary: PortfolioSummary;
      readonly chunk: PortfolioChunk;
      /**
       * True when the holding was opened because it is the only one, false when it was chosen.
       */
      readonly isOnlyHolding: boolean;
    }
  /** The chosen holding cannot be shown, since the summary failed. */
  | { readonly type: 'ERROR' }
  | { readonly type: 'OVERVIEW' };

const findChosenChunk = (
  summary: PortfolioSummary,
  chosen: ChosenChunk,
): PortfolioChunk | undefined => {
  const { selectedAwardTypePK = '', selectedSavingsPlanPK = '', selectedFundPK = '' } = chosen;
  switch (chosen.selectedChunkType) {
    case 'AWARD_TYPE':
      return findAwardTypeChunk(summary, selectedAwardTypePK);
    case 'SAVINGS_PLAN_FUND':
      return findSavingsPlanFundChunk(summary, selectedSavingsPlanPK, selectedFundPK);
    case 'SECURITIES':
      return findSecuritiesChunk(summary);
    // Together with the three kinds this covers the whole type, so the compiler reports a kind
    // added to the union without a case here.
    case undefined:
      return undefined;
  }
};

/** What the portfolio tab shows once its data are loaded. An only holding is shown at once. */
export const choosePortfolioView = (
  { payload: summary, isError }: RpcData<PortfolioSummary>,
  openRetailAccounts: readonly RetailAccount[],
  chosen?: ChosenChunk,
): PortfolioView => {
  const chunks = summary?.chunks ?? [];
  const [onlyChunk] = chunks;
  // An open account is something to show beside the holdings, so with one the tab neither says
  // NOTHING nor skips the overview.
  if (openRetailAccounts.length === 0) {
    // After a failed load an empty list proves nothing, so the tab goes on to the overview or the
    // error.
    if (!isError && chunks.length === 0) {
      return { type: 'NOTHING' };
    }
    // A lone holding that is out of balance or of an unknown kind falls through, and without a
    // choice ends in the overview.
    if (summary && onlyChunk && chunks.length === 1 && isChunkDetailAvailable(onlyChunk)) {
      return { type: 'CHUNK', summary, chunk: onlyChunk, isOnlyHolding: true };
    }
  }
  if (!chosen?.selectedChunkType) {
    return { type: 'OVERVIEW' };
  }
  if (!summary) {
    return { type: 'ERROR' };
  }
  // A chosen holding may be gone after a reload: with award type "12" chosen and no longer among
  // the chunks, the result is NOTHING.
  const chunk = findChosenChunk(summary, chosen);
  return chunk ? { type: 'CHUNK', summary, chunk, isOnlyHolding: false } : { type: 'NOTHING' };
};

/** Also true for totals that say nothing. */
export const portfolioTotalsHasErrors = ({
  data,
  error,
}: RequestReducerState<PortfolioTotals>): boolean =>
  error ||
  (isObjectPresent(data) &&
    [data.availableValue, data.inProgressValue, data.totalValue, data.unavailableValue].every(
      isJsonMoneyEmpty,
    ));
