/*
 * Divides a page of history into titled sections for the list. Only the pending ones are sorted
 * here, and a section without entries is dropped together with its title.
 */
import { strings } from '../../../core/i18n/strings';
import { compareTexts } from '../../../core/values/compareTexts';
import type { TxListItem } from '../list-item/txListItem';
import type { TxHistoryPage } from '../txHistoryPage';

export interface TxSection {
  readonly key: string;
  readonly title: string;
  readonly data: readonly TxListItem[];
}

/**
 * The arguments are swapped to put the newest on top: texts such as 2024-05 and 2024-03 sort like
 * their dates. A missing date counts as an empty text and goes last. The sort works on the array
 * that filter has made, so the page in the store keeps its order.
 */
const byNewest = (a: TxListItem, b: TxListItem): number =>
  compareTexts(b.createdInstant ?? '', a.createdInstant ?? '');

/** The history as the tab lists it; what has expired is left out. */
export const getTxSections = ({
  txs = [],
  cancelledTxs = [],
  elections = [],
}: TxHistoryPage): readonly TxSection[] =>
  [
    { key: 'elections', title: strings.txScreen_elections, data: elections },
    {
      key: 'pending_txs',
      title: strings.txScreen_pendingTx,
      data: txs.filter(({ statusComplete }) => !statusComplete).sort(byNewest),
    },
    {
      key: 'complete_txs',
      title: strings.txScreen_completeTx,
      data: txs.filter(({ statusComplete }) => statusComplete),
    },
    { key: 'cancelled_txs', title: strings.txScreen_cancelledTx, data: cancelledTxs },
  ].filter(({ data }) => data.length > 0);
