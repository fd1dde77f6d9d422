import {
  getTxKey,
  getUniqueIdentifierFor,
  isCancelledOrExpired,
  type TxListItem,
} from './list-item/txListItem';
import { isStringNullOrEmpty } from '../../core/values/valueTests';

/** A page of the history, or all pages so far. */
export interface TxHistoryPage {
  /** What is pending and what is complete. */
  readonly txs?: readonly TxListItem[];
  readonly cancelledTxs?: readonly TxListItem[];
  /** Counted, but never shown. */
  readonly expiredTxs?: readonly TxListItem[];
  readonly elections?: readonly TxListItem[];
}

type Items = readonly TxListItem[] | undefined;

/** The held entries and those that are new; one without a key cannot be told apart from another. */
export const concatenateTxHistoryItems = (held: Items = [], incoming: Items = []) => {
  const heldKeys = new Set(held.map(getTxKey));
  return [
    ...held,
    ...incoming.filter(
      item => !isStringNullOrEmpty(getUniqueIdentifierFor(item)) && !heldKeys.has(getTxKey(item)),
    ),
  ];
};

export const appendTxHistoryPage = (
  held: TxHistoryPage | undefined,
  page: TxHistoryPage,
): TxHistoryPage => ({
  txs: concatenateTxHistoryItems(held?.txs, page.txs),
  cancelledTxs: concatenateTxHistoryItems(held?.cancelledTxs, page.cancelledTxs),
  expiredTxs: concatenateTxHistoryItems(held?.expiredTxs, page.expiredTxs),
  elections: concatenateTxHistoryItems(held?.elections, page.elections),
});

/** The same history with one transaction as it stands now. */
export const updateTxHistoryItem = (held: TxHistoryPage, latest: TxListItem): TxHistoryPage => {
  const hasEnded = isCancelledOrExpired(latest);
  const update = (items: Items = []) =>
    items.flatMap(item => {
      if (getTxKey(item) !== getTxKey(latest)) {
        return item;
      }
      return hasEnded ? [] : latest;
    });
  return {
    ...held,
    txs: update(held.txs),
    elections: update(held.elections),
    cancelledTxs: concatenateTxHistoryItems(
      latest.statusCancelled ? [latest] : [],
      held.cancelledTxs,
    ),
  };
};

export const countTxHistoryItemsIn = (page: TxHistoryPage): number =>
  [page.txs, page.cancelledTxs, page.expiredTxs, page.elections].reduce(
    (count, items) => count + (items?.length ?? 0),
    0,
  );
