/*
 * Works out the money side of a transaction with decimal arithmetic. The price comes from an
 * order's fills or from the transaction itself, the sold quantity depends on the kind, and both
 * feed the amounts from which taxes and fees follow. The cost of exercised options is computed
 * separately and handed in by the caller.
 */
import Big from 'big.js';
import { amountsFrom } from './amounts';
import type { Amounts } from './amounts';
import { sum } from './money';
import { quantityOfAll, transactionQuantity } from './transactions';
import type { GrantQuantity, Transaction } from './transactions';

const valueOf = (parts: readonly { readonly quantity: number; readonly price: number }[]): Big =>
  sum(parts.map(({ quantity, price }) => Big(quantity).times(price)));

/** The price of a share: of an order the average of its fills. */
export const sharePrice = ({ order, price }: Transaction): Big | undefined => {
  // Weighted by quantity: 100 at 10 and 200 at 10.1 make 3020 / 300, rounded to 10.0667. Without
  // fills there is nothing to divide by, so the transaction's own price is used.
  if (order && order.fills.length > 0) {
    return valueOf(order.fills).div(quantityOfAll(order.fills)).round(4);
  }
  return price === undefined ? undefined : Big(price);
};

export const soldQuantity = (transaction: Transaction): Big => {
  // Names each kind without a default branch, so under strict checks a new kind does not compile
  // until it is given a case.
  switch (transaction.kind) {
    case 'EXERCISE':
    case 'RELEASE':
      return Big(transaction.sold);
    case 'SALE':
      return transactionQuantity(transaction);
    case 'OFFERING_RELEASE':
      return Big(transaction.sold ?? 0);
    case 'RELEASE_ELECTION':
    case 'TRANSFER':
    case 'CASH_WITHDRAWAL':
    case 'SAVINGS_REFUND':
      return Big(0);
  }
};

/** What a priced transaction brought; `cost` is that of the exercised options. */
export const amountsOf = (transaction: Transaction, cost = Big(0)): Amounts | undefined => {
  const { kind, state, order } = transaction;
  const price = sharePrice(transaction);
  if (state !== 'IN_PROGRESS' && state !== 'COMPLETE') {
    return undefined;
  }
  const quantity = transactionQuantity(transaction);
  // These two need no price, as their quantity is itself the money; nothing is deducted.
  if (kind === 'CASH_WITHDRAWAL' || kind === 'SAVINGS_REFUND') {
    return { gross: quantity, withheld: Big(0), cost, taxes: [], fees: [], net: quantity };
  }
  // Catches only a missing price. A price of zero is a Big object and passes.
  if (!price) {
    return undefined;
  }
  // Only these two count as income: 100 options at a price of 12 that cost 800 give 400.
  const isIncome = kind === 'EXERCISE' || kind === 'RELEASE';
  // The gross of an order is summed from its fills and not from the rounded price: 3020 in the
  // example above, where 300 times 10.0667 would give 3020.01.
  return amountsFrom({
    gross: order ? valueOf(order.fills) : price.times(soldQuantity(transaction)),
    withheld: kind === 'RELEASE' ? price.times(transaction.withheld ?? 0) : undefined,
    cost,
    income: isIncome ? price.times(quantity).minus(cost) : undefined,
  });
};

/** What the exercised options cost in all. */
export const costOf = (
  parts: readonly GrantQuantity[],
  priceOfGrant: (employeeGrantPK: string) => number | undefined,
): Big =>
  sum(
    parts.map(({ employeeGrantPK, quantity }) =>
      Big(priceOfGrant(employeeGrantPK) ?? 0).times(quantity),
    ),
  );
