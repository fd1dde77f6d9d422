import { useEffect } from 'react';

import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import type { TxListItem } from '../history/list-item/txListItem';
import {
  rpcTxHistoryDetailIsot,
  rpcTxHistoryDetailWithdrawalRealtimeTransaction,
} from '../history/txHistoryActions';

/** An exercise or the sale of shares out of a plan, as it stands now. */
export const loadTransaction =
  ({ isotGroupPK, realtimeTransactionPK }: TxListItem): AppThunk =>
  dispatch => {
    if (isotGroupPK) {
      void dispatch(rpcTxHistoryDetailIsot(isotGroupPK));
    }
    if (realtimeTransactionPK) {
      void dispatch(rpcTxHistoryDetailWithdrawalRealtimeTransaction(realtimeTransactionPK));
    }
  };

/** Whoever came too late to change an order finds on its page, to which they return, what has become of it. */
export const useTransactionLoadedAfterwards = (txListItem: TxListItem): void => {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(loadTransaction(txListItem));
    },
    [dispatch, txListItem],
  );
};
