/*
 * Picks one record out of a keyed map and hands it to the generic record page, together with the
 * loader, the error view and a head to show while loading. The children are a render function that
 * receives the loaded payload.
 */
import type { RpcDataMap } from '../../../core/store/rpcData';
import type { AppThunk } from '../../../core/store/types';
import { ErrorStateView } from '../../../ui/pages/ErrorStateView';
import { KeyedRecordPage } from '../../../ui/pages/KeyedRecordPage';
import type { RecordPageProps } from '../../../ui/pages/RecordPage';
import type { TxListItem } from '../list-item/txListItem';
import { TxDetailLoadingHead } from './TxDetailHead';

type TxDetailRecordPageProps<Payload> = {
  /**
   * When undefined or empty, no lookup is made and the page gets an undefined record.
   */
  readonly recordKey: string | undefined;
  readonly records: RpcDataMap<Payload>;
  readonly load: (key: string, isRefreshing?: boolean) => AppThunk<unknown>;
  /**
   * Used here for the loading head only; null means there is none.
   */
  readonly txListItem: TxListItem | null;
  readonly children: RecordPageProps<Payload>['children'];
};

/** The page of one transaction. */
export const TxDetailRecordPage = <Payload,>({
  recordKey,
  records,
  load,
  txListItem,
  children,
}: TxDetailRecordPageProps<Payload>) => (
  <KeyedRecordPage
    errorPage={ErrorStateView}
    load={load}
    loadingHeader={txListItem && <TxDetailLoadingHead txListItem={txListItem} />}
    record={recordKey ? records[recordKey] : undefined}
    recordKey={recordKey}
  >
    {children}
  </KeyedRecordPage>
);
