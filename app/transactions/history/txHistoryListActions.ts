import { loadRequest } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import { txHistoryList } from './txHistoryApi';
import {
  clearTxHistoryList,
  selectTxHistoryList,
  selectTxHistoryRequest,
  TRANSACTIONS_PER_PAGE,
  txHistoryListRequestReducer,
} from './txHistoryListSlice';

/** Adds the next page to the list, unless the last one is there; also after a page that failed. */
export const requestMoreTransactions =
  (onError?: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { allTransactionsLoaded, currentIndex } = selectTxHistoryList(getState());
    if (allTransactionsLoaded) {
      return;
    }
    await dispatch(
      loadRequest(
        txHistoryListRequestReducer,
        (launchData, employeePK) =>
          txHistoryList(launchData, employeePK, currentIndex, TRANSACTIONS_PER_PAGE),
        'afresh',
      ),
    );
    if (selectTxHistoryRequest(getState()).error) {
      onError?.();
    }
  };

/** Begins again with the first page. A page still on its way is overtaken, and never arrives. */
export const reloadTransactionHistory = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(clearTxHistoryList());
  await dispatch(requestMoreTransactions());
};
