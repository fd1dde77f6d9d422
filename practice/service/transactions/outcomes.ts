/*
 * Works out what a transaction yields in shares and money. outcomeOf joins the price, the shares
 * sold, the cost of options and the shares taxed as pay, and amountsOf passes the sums on to
 * amountsFrom. estimateOf runs the same path on a copy marked complete and stripped of its order,
 * so that the whole quantity counts at one price. The arithmetic uses Big to avoid binary rounding
 * errors, and undefined stands for a figure that does not exist, as opposed to zero.
 */
import Big from 'big.js';
import { amountsFrom } from './amounts';
import type { Amounts } from './amounts';
import type { Outcome } from './breakdowns';
import { fundCurrency, isCashFund, priceOf } from '../funds';
import { awardTypesOf } from '../portfolio/grants';
import type { Grant, Holdings } from '../holdings';
import { sum } from '../money';
import { wasFreeFromTax } from '../portfolio/purchasePlans';
import { isPriced, quantityOfAll, transactionQuantity } from '../transactions';
import type { Transaction } from '../transactions';

const valueOf = (parts: readonly { readonly quantity: number; readonly price: number }[]): Big =>
  sum(parts.map(({ quantity, price }) => Big(quantity).times(price)));

/** The price of a share: of an order the average of its fills. */
export const sharePrice = ({ order, price }: Transaction): Big | undefined => {
  // The average is weighted by quantity: 60 shares at 10.00 and 40 at 10.50 give 1020 / 100 =
  // 10.2. An order without fills is passed over, which also avoids dividing by zero, and the
  // transaction's own price is used if it has one.
  if (order && order.fills.length > 0) {
    return valueOf(order.fills).div(quantityOfAll(order.fills)).round(4);
  }
  return price === undefined ? undefined : Big(price);
};

/**
 * A sale sells its whole quantity, whereas an exercise or release stores how much of it is sold.
 * The kinds that sell nothing give 0, so callers can subtract the result without a test.
 */
export const soldQuantity = (transaction: Transaction): Big => {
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
    case 'DIVIDEND_PAYMENT':
      return Big(0);
  }
};

/** Shares of an incentive plan that are sold too early are taxed like pay. */
const soldEarly = (transaction: Transaction, { plans }: Holdings): Big => {
  if (transaction.kind !== 'SALE') {
    return Big(0);
  }
  const { savingsPlanId, lots, date } = transaction;
  const plan = plans.find(one => one.savingsPlanId === savingsPlanId);
  // Only lots not yet free from tax on the date of the transaction count, and only in a UK_SIP
  // plan; for any other plan, or none, the result is 0.
  return plan?.type === 'UK_SIP'
    ? quantityOfAll(lots.filter(lot => !wasFreeFromTax(lot, date)))
    : Big(0);
};

/**
 * The arithmetic of a transaction in shares that has its price; `cost` is that of the options, and
 * `taxed` how many of the shares sold count as pay.
 */
export const amountsOf = (
  transaction: Transaction,
  cost: Big,
  taxed = Big(0),
): Amounts | undefined => {
  const price = sharePrice(transaction);
  // A Big is truthy even at zero, so this stops only a missing price, not a price of 0.
  if (!price || !isPriced(transaction)) {
    return undefined;
  }
  const { kind, order } = transaction;
  const isIncome = kind === 'EXERCISE' || kind === 'RELEASE' || kind === 'OFFERING_RELEASE';
  // With an order the gross comes from the fills themselves, because the average is rounded. One
  // share at 10.00 and two at 10.01 make 30.02, while the average of 10.0067 times 3 would give
  // 30.0201. Income counts the full quantity for an exercise or release, sold or not, and
  // otherwise only the taxed shares.
  return amountsFrom({
    gross: order ? valueOf(order.fills) : price.times(soldQuantity(transaction)),
    withheld: kind === 'RELEASE' ? price.times(transaction.withheld ?? 0) : undefined,
    cost,
    income: price.times(isIncome ? transactionQuantity(transaction) : taxed).minus(cost),
  });
};

/** What one option costs the participant. */
export const optionPrice = (transaction: Transaction, { price, exercise }: Grant) =>
  transaction.kind === 'EXERCISE' && transaction.isAtAdjustedPrice
    ? (exercise?.adjustedPrice ?? price)
    : price;

export const costOfOptions = (transaction: Transaction, holdings: Holdings): Big => {
  if (transaction.kind !== 'EXERCISE' && transaction.kind !== 'RELEASE') {
    return Big(0);
  }
  const grants = awardTypesOf(holdings).flatMap(awardType => awardType.grants);
  // Each part is priced by its own grant: 100 options at 4 and 50 at 6 cost 700. A grant that is
  // not found, or has no price, adds 0.
  return sum(
    transaction.grants.map(({ employeeGrantPK, quantity }) => {
      const grant = grants.find(one => one.employeeGrantPK === employeeGrantPK);
      return Big((grant && optionPrice(transaction, grant)) ?? 0).times(quantity);
    }),
  );
};

export const outcomeOf = (transaction: Transaction, holdings: Holdings): Outcome | undefined => {
  const price = sharePrice(transaction);
  const amounts = amountsOf(
    transaction,
    costOfOptions(transaction, holdings),
    soldEarly(transaction, holdings),
  );
  if (!price || !amounts) {
    return undefined;
  }
  const sold = soldQuantity(transaction);
  const withheld = Big(transaction.kind === 'RELEASE' ? (transaction.withheld ?? 0) : 0);
  // What is neither sold nor withheld is held: of 100 shares with 30 sold and 20 withheld, 50
  // remain.
  const held = transactionQuantity(transaction).minus(sold).minus(withheld);
  return { sold, held, withheld, price, amounts, currency: fundCurrency(transaction.fund) };
};

/** What a transaction would bring if all of it were done now, at a limit or today's price. */
export const estimateOf = (transaction: Transaction, holdings: Holdings): Outcome | undefined =>
  outcomeOf(
    {
      ...transaction,
      state: 'COMPLETE',
      order: undefined,
      price: transaction.order?.limitPrice ?? priceOf(transaction.fund).amount.toNumber(),
    },
    holdings,
  );

/** What the participant was paid, or will be. */
export const cashPaid = (transaction: Transaction, holdings: Holdings): Big | undefined => {
  // For a cash fund the quantity is itself the amount paid, so no price or tax enters into it.
  if (isCashFund(transaction.fund)) {
    return isPriced(transaction) ? transactionQuantity(transaction) : undefined;
  }
  const net = outcomeOf(transaction, holdings)?.amounts.net;
  // A net of zero or less means that nothing was paid out, so it is reported as undefined.
  return net?.gt(0) ? net : undefined;
};

/** The shares that the participant was given. */
export const sharesDelivered = (transaction: Transaction): Big | undefined => {
  if (isCashFund(transaction.fund) || !isPriced(transaction)) {
    return undefined;
  }
  const withheld = transaction.kind === 'RELEASE' ? (transaction.withheld ?? 0) : 0;
  const kept = transactionQuantity(transaction).minus(soldQuantity(transaction)).minus(withheld);
  // An election sells nothing, so without this exclusion its full quantity would appear as
  // delivered although it only records a choice.
  return transaction.kind !== 'RELEASE_ELECTION' && kept.gt(0) ? kept : undefined;
};
