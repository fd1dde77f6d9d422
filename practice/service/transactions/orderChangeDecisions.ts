/*
 * Applies a decision on a requested order change to the account. decideOrderChange finds the
 * transaction, marks the change as decided and, on approval, lets approve work out the new
 * quantity, order and state. Transactions are copied, not altered in place, and the account
 * receives a new holdings object at the end.
 */
import { inDays } from '../dates';
import { soldQuantity } from './outcomes';
import { quantityOfAll } from '../transactions';
import type { Order, Transaction } from '../transactions';
import type { Account } from '../world';

/**
 * Takes from the front until the quantity is used up: parts of 10, 20 and 30 with a quantity of 25
 * give 10 and 15, and the third is dropped because flatMap flattens the empty array away.
 */
const upTo = <Part extends { readonly quantity: number }>(
  parts: readonly Part[],
  quantity: number,
): readonly Part[] => {
  let left = quantity;
  return parts.flatMap(part => {
    const taken = Math.min(left, part.quantity);
    left -= taken;
    return taken > 0 ? { ...part, quantity: taken } : [];
  });
};

/** Sells fewer shares; where all were to be sold, the others are not taken at all. */
const sellOnly = (transaction: Transaction, quantity: number): Transaction => {
  if (transaction.kind === 'SALE') {
    return { ...transaction, lots: upTo(transaction.lots, quantity) };
  }
  if (transaction.kind !== 'EXERCISE') {
    return transaction;
  }
  const { method, grants } = transaction;
  return {
    ...transaction,
    sold: quantity,
    grants: method === 'SELL_ALL' ? upTo(grants, quantity) : grants,
  };
};

const SETTLEMENT_DAYS = 2;

const approve = (transaction: Transaction, order: Order): Transaction => {
  const filled = quantityOfAll(order.fills).toNumber();
  // Cancelling keeps what has already been filled. A change that names no quantity keeps the
  // present one.
  const wanted =
    order.change?.type === 'CANCEL_ORDER'
      ? filled
      : (order.change?.quantity ?? soldQuantity(transaction).toNumber());
  // Cancelling an order without fills ends here, and the whole transaction is cancelled with it.
  if (wanted === 0) {
    return { ...transaction, order, state: 'CANCELLED' };
  }
  // The requested attributes are laid over the old order, while its fills stay. With 40 shares
  // filled, a wanted 60 leaves the order open, but a wanted 40 or less leaves nothing to sell and
  // settlement begins.
  const changed = sellOnly({ ...transaction, order: { ...order, ...order.change?.order } }, wanted);
  return wanted > filled
    ? changed
    : { ...changed, state: 'IN_PROGRESS', settlesOn: inDays(SETTLEMENT_DAYS) };
};

/** The firm's answer to what was last asked to change of an open order. */
export const decideOrderChange = (
  account: Account,
  key: string,
  decision: 'APPROVED' | 'REJECTED',
): boolean => {
  const { holdings } = account;
  const transaction = holdings.transactions.find(one => one.key === key);
  const change = transaction?.order?.change;
  // The change must still be undecided and the order open, so a second decision on the same change
  // returns false and alters nothing.
  if (!transaction?.order || change?.status !== 'PENDING' || transaction.state !== 'PENDING') {
    return false;
  }
  const order: Order = { ...transaction.order, change: { ...change, status: decision } };
  const decided = decision === 'APPROVED' ? approve(transaction, order) : { ...transaction, order };
  account.holdings = {
    ...holdings,
    transactions: holdings.transactions.map(one => (one === transaction ? decided : one)),
  };
  return true;
};
