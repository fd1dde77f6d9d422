import { useEffect } from 'react';

import { useAppDispatch } from '../../../core/store/hooks';
import type { RpcDataMap } from '../../../core/store/rpcData';
import type { AppThunk } from '../../../core/store/types';
import { ErrorStateView } from '../../../ui/pages/ErrorStateView';
import { RecordPage, type RecordPageProps } from '../../../ui/pages/RecordPage';
import type { TxListItem } from '../list-item/txListItem';
import { TxDetailLoadingHead } from './TxDetailHead';

type TxDetailRecordPageProps<Payload> = {
  /** Without one there is nothing to ask for. */
  readonly recordKey: string | undefined;
  readonly records: RpcDataMap<Payload>;
  /** Fills the cache: `rpcTxHistoryDetailIsot` and its like. */
  readonly load: (key: string, isRefreshing?: boolean) => AppThunk<unknown>;
  readonly txListItem: TxListItem | null;
  readonly children: RecordPageProps<Payload>['children'];
};

/** The page of one transaction. It asks each time: what is held may have gone on since. */
export const TxDetailRecordPage = <Payload,>({
  recordKey,
  records,
  load,
  txListItem,
  children,
}: TxDetailRecordPageProps<Payload>) => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (recordKey) {
      dispatch(load(recordKey));
    }
  }, [dispatch, load, recordKey]);

  return (
    <RecordPage
      errorPage={ErrorStateView}
      loadingHeader={txListItem && <TxDetailLoadingHead txListItem={txListItem} />}
      onRefresh={() => recordKey && dispatch(load(recordKey, true))}
      record={recordKey ? records[recordKey] : undefined}
    >
      {children}
    </RecordPage>
  );
};
