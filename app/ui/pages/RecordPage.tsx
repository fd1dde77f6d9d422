import type { ComponentType, ReactNode } from 'react';

import type { RequestReducerState } from '../../core/store/requestReducer';
import type { RpcData } from '../../core/store/rpcData';
import { OvSimpleLoadingScreen } from './OvSimpleLoadingScreen';
import { OvSimpleRpcErrorScreen } from './OvSimpleRpcErrorScreen';
import { PageGuard } from './PageGuard';
import { PageRefreshControl, type RefreshControlElement } from './PageRefreshControl';

export type RecordPageProps<Payload> = {
  /** What a request's slice holds, or an entry of a cache. */
  readonly record: RequestReducerState<Payload> | RpcData<Payload> | null | undefined;
  readonly onRefresh: () => void;
  /** Tells what is coming while there is nothing else to show. */
  readonly loadingHeader?: ReactNode;
  /** Tells what did not come. */
  readonly errorHeader?: ReactNode;
  /** Stands there when it did not come, in place of the text of the failure. */
  readonly errorPage?: ComponentType<{ readonly refreshControl: RefreshControlElement }>;
  /** The page; its list or scroll view carries the refresh control. */
  readonly children: (payload: Payload, refreshControl: RefreshControlElement) => ReactNode;
};

/** The page of one record: while it is on its way, when it did not come, and once it is there. */
export const RecordPage = <Payload,>({
  record,
  onRefresh,
  loadingHeader,
  errorHeader,
  errorPage: ErrorPage,
  children,
}: RecordPageProps<Payload>) => {
  const refreshControl = (
    <PageRefreshControl onRefresh={onRefresh} refreshing={!!record?.isRefreshing} />
  );
  if (record && ('data' in record ? record.error : record.isError)) {
    return ErrorPage ? (
      <ErrorPage refreshControl={refreshControl} />
    ) : (
      <OvSimpleRpcErrorScreen
        header={errorHeader}
        messageText={record.errorText}
        refreshControl={refreshControl}
      />
    );
  }
  const payload = record && ('data' in record ? record.data : record.payload);
  return payload ? (
    <PageGuard refreshControl={refreshControl}>{() => children(payload, refreshControl)}</PageGuard>
  ) : (
    <OvSimpleLoadingScreen header={loadingHeader} />
  );
};
