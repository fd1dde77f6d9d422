import { combineSlices } from '../../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../../core/store/requestReducer';
import type { AppAction, RootState } from '../../core/store/types';
import { appendTxHistoryPage, countTxHistoryItemsIn, type TxHistoryPage } from './txHistoryPage';

export const TRANSACTIONS_PER_PAGE = 25;

export interface TxHistoryListState {
  /** The request of the latest page. */
  readonly rawData: RequestReducerState<TxHistoryPage>;
  readonly list: {
    /** The page to ask for next. */
    readonly currentIndex: number;
    /** The pages fetched so far, joined; absent before the first. */
    readonly allTransactions: TxHistoryPage | undefined;
    readonly allTransactionsLoaded: boolean;
  };
}

export const txHistoryListRequestReducer = new RequestReducer<TxHistoryPage>('TX_HISTORY_LIST');

export const initialTxHistoryListState: TxHistoryListState['list'] = {
  currentIndex: 0,
  allTransactions: undefined,
  allTransactionsLoaded: false,
};

export const clearTxHistoryList = () => ({ type: 'TX_HISTORY_LIST_CLEAR' }) as const;

const isNewPage = (
  action: AppAction,
): action is ReturnType<typeof txHistoryListRequestReducer.responseAction> =>
  action.type === `RESPONSE_${txHistoryListRequestReducer.actionName}`;

export const txHistoryListReducer = (
  state: TxHistoryListState['list'] = initialTxHistoryListState,
  action: AppAction,
): TxHistoryListState['list'] => {
  if (isNewPage(action)) {
    return {
      currentIndex: state.currentIndex + 1,
      allTransactions: appendTxHistoryPage(state.allTransactions, action.payload),
      // As received: entries that are held already count too.
      allTransactionsLoaded: countTxHistoryItemsIn(action.payload) < TRANSACTIONS_PER_PAGE,
    };
  }
  return action.type === clearTxHistoryList().type ? initialTxHistoryListState : state;
};

export const txHistoryListSliceReducer = combineSlices<TxHistoryListState>({
  rawData: txHistoryListRequestReducer.getReducer(),
  list: txHistoryListReducer,
});

export const selectTxHistoryRequest = (state: RootState) => state.txHistoryList.rawData;

export const selectTxHistoryList = (state: RootState) => state.txHistoryList.list;
