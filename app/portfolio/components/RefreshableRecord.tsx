import { useEffect, type ReactNode } from 'react';

import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { RpcData } from '../../core/store/rpcData';
import type { AppThunk } from '../../core/store/types';
import { OvSimpleLoadingScreen } from '../../ui/components/OvSimpleLoadingScreen';
import { OvSimpleRpcErrorScreen } from '../../ui/components/OvSimpleRpcErrorScreen';
import type { RefreshControlElement } from '../chunkViewProps';
import type { DisplayCurrency } from '../portfolioRecords';
import { selectDisplayCurrency } from '../portfolioSlice';
import { TintedRefreshControl } from './TintedRefreshControl';

type RefreshableRecordProps<Payload> = {
  readonly recordKey: string;
  /** The entry that the cache holds under the key. */
  readonly record: RpcData<Payload> | null | undefined;
  /** Fills the cache: `rpcGrantDetail` and its like. */
  readonly load: (
    key: string,
    displayCurrency: DisplayCurrency,
    isRefreshing?: boolean,
  ) => AppThunk<unknown>;
  /** Tells what is coming while there is nothing else to show. */
  readonly loadingHeader?: ReactNode;
  /** The page; its list or scroll view carries the refresh control. */
  readonly children: (payload: Payload, refreshControl: RefreshControlElement) => ReactNode;
};

/**
 * The page of one record that holds amounts: it is loaded when the page opens, again when the
 * participant chooses another display currency, and on a pull.
 */
export const RefreshableRecord = <Payload,>({
  recordKey,
  record,
  load,
  loadingHeader,
  children,
}: RefreshableRecordProps<Payload>) => {
  const dispatch = useAppDispatch();
  const displayCurrency = useAppSelector(selectDisplayCurrency);

  useEffect(() => {
    dispatch(load(recordKey, displayCurrency));
  }, [dispatch, displayCurrency, load, recordKey]);

  const refreshControl = (
    <TintedRefreshControl
      onRefresh={() => dispatch(load(recordKey, displayCurrency, true))}
      refreshing={!!record?.isRefreshing}
    />
  );
  if (record?.isError) {
    return (
      <OvSimpleRpcErrorScreen messageText={record.errorText} refreshControl={refreshControl} />
    );
  }
  return record?.payload ? (
    children(record.payload, refreshControl)
  ) : (
    <OvSimpleLoadingScreen header={loadingHeader} />
  );
};
