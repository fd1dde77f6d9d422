import { combineReducers } from 'redux';

import { RequestReducer } from '../../core/store/requestReducer';
import type { AppAction, RootState } from '../../core/store/types';
import type { TxListItem } from './list-item/txListItem';
import {
  appendTxHistoryPage,
  countTxHistoryItemsIn,
  updateTxHistoryItem,
  type TxHistoryPage,
} from './txHistoryPage';

export const TRANSACTIONS_PER_PAGE = 25;

/** One or more pages as they came, with the place of the first: at 0 the list begins again. */
interface NumberedPages {
  readonly index: number;
  readonly pages: readonly TxHistoryPage[];
}

interface TxHistoryListState {
  /** The page to ask for next. */
  readonly currentIndex: number;
  /**
   * The pages fetched so far, joined. While the list begins again it is the old one: a transaction
   * that has changed can then be told from a new one.
   */
  readonly allTransactions: TxHistoryPage | undefined;
  readonly allTransactionsLoaded: boolean;
}

/** The request of the latest page. */
export const txHistoryListRequest = new RequestReducer<NumberedPages>('TX_HISTORY_LIST');

export const initialTxHistoryListState: TxHistoryListState = {
  currentIndex: 0,
  allTransactions: undefined,
  allTransactionsLoaded: false,
};

export const clearTxHistoryList = () =>
  ({ type: 'TX_HISTORY_LIST_CLEAR', isSignOfLoad: true }) as const;

/** One of the transactions, as its own page tells of it by now. */
export const updateTxHistoryList = (latest: TxListItem) =>
  ({ type: 'TX_HISTORY_LIST_UPDATE', latest }) as const;

const { actionName } = txHistoryListRequest;

const isNewPage = (
  action: AppAction,
): action is ReturnType<typeof txHistoryListRequest.responseAction> =>
  action.type === `RESPONSE_${actionName}`;

const isUpdate = (action: AppAction): action is ReturnType<typeof updateTxHistoryList> =>
  action.type === 'TX_HISTORY_LIST_UPDATE';

export const txHistoryListReducer = (
  state: TxHistoryListState = initialTxHistoryListState,
  action: AppAction,
): TxHistoryListState => {
  const { currentIndex, allTransactions } = state;
  if (isNewPage(action)) {
    const { index, pages } = action.payload;
    return {
      currentIndex: index + pages.length,
      allTransactions: pages.reduce<TxHistoryPage | undefined>(
        appendTxHistoryPage,
        index === 0 ? undefined : allTransactions,
      ),
      // As received: entries that are held already count too.
      allTransactionsLoaded: pages.some(
        page => countTxHistoryItemsIn(page) < TRANSACTIONS_PER_PAGE,
      ),
    };
  }
  if (isUpdate(action) && allTransactions) {
    return { ...state, allTransactions: updateTxHistoryItem(allTransactions, action.latest) };
  }
  if (action.type === `ERROR_${actionName}` && currentIndex === 0) {
    return initialTxHistoryListState;
  }
  return action.type === clearTxHistoryList().type
    ? { ...initialTxHistoryListState, allTransactions }
    : state;
};

export const txHistoryListSliceReducer = combineReducers({
  rawData: txHistoryListRequest.getReducer(),
  list: txHistoryListReducer,
});

export const selectTxHistoryRequest = (state: RootState) => state.txHistoryList.rawData;

export const selectTxHistoryList = (state: RootState) => state.txHistoryList.list;
