import { loadRequest } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import { txHistoryList } from './txHistoryApi';
import {
  clearTxHistoryList,
  selectTxHistoryList,
  selectTxHistoryRequest,
  TRANSACTIONS_PER_PAGE,
  txHistoryListRequest,
} from './txHistoryListSlice';

const requestPages = (index: number, count = 1): AppThunk<Promise<unknown>> =>
  loadRequest(
    txHistoryListRequest,
    async (launchData, employeePK) => ({
      index,
      pages: await Promise.all(
        Array.from({ length: count }, (_, page) =>
          txHistoryList(launchData, employeePK, index + page, TRANSACTIONS_PER_PAGE),
        ),
      ),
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
    await dispatch(requestPages(currentIndex));
    if (selectTxHistoryRequest(getState()).error) {
      onError?.();
    }
  };

/**
 * Begins again with the first page. A page still on its way is overtaken, and never arrives. Where nobody is
 * to see the load, the list stays as long as it is, and a page that somebody waits for goes first.
 */
export const reloadTransactionHistory =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const isSeen = dispatch(clearTxHistoryList()) === 'TAKEN';
    const state = getState();
    if (isSeen || !selectTxHistoryRequest(state).isRefreshing) {
      await dispatch(requestPages(0, selectTxHistoryList(state).currentIndex || 1));
    }
  };
