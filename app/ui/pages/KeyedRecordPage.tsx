import { useEffect } from 'react';

import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { RecordPage, type RecordPageProps } from './RecordPage';

type KeyedRecordPageProps<Payload> = Omit<RecordPageProps<Payload>, 'onRefresh'> & {
  /** Without one there is nothing to ask for. */
  readonly recordKey: string | undefined;
  /** Fills the cache: `rpcTxHistoryDetailIsot` and its like. */
  readonly load: (key: string, isRefreshing?: boolean) => AppThunk<unknown>;
};

/** The page of a cached record. It asks each time: what is held may have changed since. */
export const KeyedRecordPage = <Payload,>({
  recordKey,
  load,
  ...page
}: KeyedRecordPageProps<Payload>) => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (recordKey) {
      dispatch(load(recordKey));
    }
  }, [dispatch, load, recordKey]);

  return <RecordPage {...page} onRefresh={() => recordKey && dispatch(load(recordKey, true))} />;
};
