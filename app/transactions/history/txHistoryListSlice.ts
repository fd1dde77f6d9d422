import { combineSlices } from '../../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../../core/store/requestReducer';

export interface TxHistoryListState {
  readonly rawData: RequestReducerState<unknown>;
  /** The pages fetched so far, joined. */
  readonly list: {
    readonly currentIndex: number;
    readonly allTransactions: unknown;
    readonly allTransactionsLoaded: boolean;
  };
}

export const txHistoryListReducer = new RequestReducer('TX_HISTORY_LIST');

export const initialTxHistoryListState: TxHistoryListState = {
  rawData: txHistoryListReducer.getInitialState(),
  list: { currentIndex: 0, allTransactions: undefined, allTransactionsLoaded: false },
};

export const txHistoryListSliceReducer = combineSlices<TxHistoryListState>({
  rawData: txHistoryListReducer.getReducer(),
  list: (state = initialTxHistoryListState.list) => state,
});
