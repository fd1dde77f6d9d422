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

const requestPage = (index: number): AppThunk<Promise<unknown>> =>
  loadRequest(
    txHistoryListRequestReducer,
    async (launchData, employeePK) => ({
      ...(await txHistoryList(launchData, employeePK, index, TRANSACTIONS_PER_PAGE)),
      index,
    }),
    'afresh',
  );

/** Adds the next page to the list, unless the last one is there; also after a page that failed. */
export const requestMoreTransactions =
  (onError?: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { allTransactionsLoaded, currentIndex } = selectTxHistoryList(getState());
    if (allTransactionsLoaded) {
      return;
    }
    await dispatch(requestPage(currentIndex));
    if (selectTxHistoryRequest(getState()).error) {
      onError?.();
    }
  };

/** Begins again with the first page. A page still on its way is overtaken, and never arrives. */
export const reloadTransactionHistory = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(clearTxHistoryList());
  await dispatch(requestPage(0));
};
