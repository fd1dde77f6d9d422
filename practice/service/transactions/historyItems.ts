/*
 * Turns a stored transaction into the flat record that the client shows in its history.
 * historyItem fills in the fields common to all kinds, then spreads the order fields and the
 * fields of the kind over them. The type chosen by apiTypeOf names the field that carries the key,
 * and the same function and orderAttributes also serve the routes that look transactions up or
 * change their orders. Amounts and share counts come from the outcome functions, and a figure that
 * does not apply is left undefined.
 */
import { EXCHANGE, fundCurrency, isCashFund, isOnExchange, tickerOf } from '../funds';
import type { Holdings } from '../holdings';
import { jsonMoney, money } from '../money';
import { cashPaid, estimateOf, sharesDelivered, soldQuantity } from './outcomes';
import { sourcesOf } from './sources';
import { enteredAt, quantityOfAll, transactionQuantity } from '../transactions';
import type { Order, Transaction, Withdrawal } from '../transactions';
import type { Words } from '../words';

/**
 * A sale has two types: with an order it counts as a realtime transaction, without one as a plain
 * withdrawal, and the detail routes rely on that split to find it. There is no default branch, so
 * a new kind needs its own case; otherwise the result is undefined and KEY_FIELDS yields no key
 * name.
 */
export const apiTypeOf = (transaction: Transaction) => {
  switch (transaction.kind) {
    case 'EXERCISE':
      return 'ISOT';
    case 'RELEASE':
    case 'DIVIDEND_PAYMENT':
      return 'BSOT';
    case 'RELEASE_ELECTION':
      return 'BSOT_ELECTION';
    case 'OFFERING_RELEASE':
      return 'OFFERING_RELEASE';
    case 'SALE':
      return transaction.order ? 'WITHDRAWAL_REALTIME_TRANSACTION' : 'WITHDRAWAL';
    case 'TRANSFER':
    case 'CASH_WITHDRAWAL':
    case 'SAVINGS_REFUND':
      return 'WITHDRAWAL';
  }
};

/**
 * BSOT and OFFERING_RELEASE share one key name, so the name alone does not tell a reader which
 * type an entry has; txApiType does.
 */
const KEY_FIELDS = {
  ISOT: 'isotGroupPK',
  BSOT: 'bsotPK',
  BSOT_ELECTION: 'bsotElectionPK',
  OFFERING_RELEASE: 'bsotPK',
  WITHDRAWAL: 'spfWithdrawalPK',
  WITHDRAWAL_REALTIME_TRANSACTION: 'realtimeTransactionPK',
} as const;

/** The price of a private company comes later, and a sale's last step has a code of its own. */
export const statusCodeOf = ({ state, byOutsideBroker, kind, fund }: Transaction): string => {
  // This test comes before the state, so a transaction handled by an outside broker keeps this
  // code even when it is complete or cancelled.
  if (byOutsideBroker) {
    return 'OUTSIDE_BROKER';
  }
  switch (state) {
    case 'PENDING':
      // Only a pending exercise of a fund that is off the exchange waits for its price; any other
      // pending transaction is simply open.
      return kind === 'EXERCISE' && !isOnExchange(fund) ? 'PENDING_FMV' : 'OPEN';
    case 'IN_PROGRESS':
      return kind === 'SALE' ? 'PENDDIST' : 'PROCESSED';
    case 'COMPLETE':
    case 'CANCELLED':
    case 'EXPIRED':
      return state;
  }
};

/** What the participant got: shares, money or both. */
const proceedsSummaries = (transaction: Transaction, holdings: Holdings): readonly object[] => {
  // Both figures may be undefined. A Big is an object and so truthy even at zero, which means the
  // test below asks whether a figure exists, not whether it is above zero.
  const shares = sharesDelivered(transaction);
  const cash = cashPaid(transaction, holdings);
  return shares || cash
    ? [
        {
          shareQuantity: shares?.toFixed(),
          moneyValue: cash && jsonMoney(money(cash, fundCurrency(transaction.fund))),
        },
      ]
    : [];
};

/**
 * Missing values become null, not undefined, because JSON keeps a null field but drops an
 * undefined one. The order change routes use the same shape for the existing order and for
 * checking a requested one.
 */
export const orderAttributes = (
  { type, limitPrice, goodTillDate }: Pick<Order, 'type' | 'limitPrice' | 'goodTillDate'>,
  currency: string,
) => ({
  orderSubType: type,
  limitPrice: limitPrice === undefined ? null : jsonMoney(money(limitPrice, currency)),
  goodTillDate: goodTillDate ?? null,
  stopPrice: null,
});

const orderFields = (transaction: Transaction) => {
  const { order, state, settlesOn, reference, fund } = transaction;
  // Spreading an empty object adds nothing, so an entry without an order carries none of the order
  // fields.
  if (!order) {
    return {};
  }
  const { change } = order;
  // Progress is told only while the order is unfinished: with 40 of 100 shares filled the two
  // fields read '40' and '100', and once the transaction is complete, cancelled or expired both
  // are undefined.
  const isUnderWay = state === 'PENDING' || state === 'IN_PROGRESS';
  return {
    orderReferenceNumber: `O-${reference}`,
    pendingTxOrderFilledSoFar: isUnderWay ? quantityOfAll(order.fills).toFixed() : undefined,
    pendingTxOrderMaximum: isUnderWay ? soldQuantity(transaction).toFixed() : undefined,
    pendingTxOrderSubType: order.type,
    settlementDate: state === 'IN_PROGRESS' ? settlesOn : undefined,
    orderChangeRequest: change && {
      type: change.type,
      status: change.status,
      orderQuantity: change.quantity?.toString(),
      orderAttributes: change.order ? orderAttributes(change.order, fundCurrency(fund)) : null,
    },
  };
};

/** An order can be changed; an exercise without one can only be given up. */
const changesAllowed = ({ kind, state, order }: Transaction): readonly string[] | undefined => {
  // The state is tested first, so nothing is offered once a transaction has left PENDING. The
  // order is tested before the kind, so an exercise with an order gets the order changes and not
  // CANCEL.
  if (state !== 'PENDING') {
    return undefined;
  }
  if (order) {
    return ['CHANGE_ORDER', 'CANCEL_ORDER'];
  }
  return kind === 'EXERCISE' ? ['CANCEL'] : undefined;
};

/**
 * A percentage decides the unit whatever the fund is; comparing with undefined lets a percentage
 * of 0 count as given.
 */
export const withdrawalUnit = ({ fund, percent }: Withdrawal) => {
  if (percent !== undefined) {
    return 'PERCENT';
  }
  return isCashFund(fund) ? 'DOLLARS' : 'UNITS';
};

const kindFields = (transaction: Transaction, holdings: Holdings, words: Words) => {
  switch (transaction.kind) {
    case 'EXERCISE': {
      const { method, state } = transaction;
      // The sign is dropped so that the amount due is shown as a positive figure, and a missing
      // estimate counts as 0. The value is used only for a pending exercise with the HOLD method.
      const due = estimateOf(transaction, holdings)?.amounts.net.abs() ?? 0;
      return {
        isotMethodStyle: method === 'HOLD' ? 'HOLD_STYLE' : 'SELL_STYLE',
        openHoldStyleAmountPending:
          method === 'HOLD' && state === 'PENDING'
            ? jsonMoney(money(due, fundCurrency(transaction.fund)))
            : undefined,
      };
    }
    case 'RELEASE':
      return { bsotMethod: transaction.method };
    case 'DIVIDEND_PAYMENT':
      return { bsotMethod: 'ACCRUED_CASH_DIVIDEND_RELEASE' };
    case 'SALE':
    case 'TRANSFER':
    case 'CASH_WITHDRAWAL': {
      const { fund, toPlan, percent } = transaction;
      // This quantity replaces the common one, because historyItem spreads these fields last. A
      // withdrawal of 25 percent therefore reads '25' with the unit PERCENT, not the number of
      // shares behind it.
      return {
        quantity: percent?.toString() ?? transactionQuantity(transaction).toFixed(),
        withdrawalType: toPlan ? 'INTRPLAN' : 'ADHOC',
        withdrawalQuantityType: withdrawalUnit(transaction),
        fundType: isCashFund(fund) ? 'CASH' : 'STOCK',
        shareWithdrawal: transaction.kind === 'TRANSFER',
      };
    }
    // No quantity is given here, so the one set by historyItem stands.
    case 'SAVINGS_REFUND':
      return {
        withdrawalType: 'ADHOC',
        withdrawalQuantityType: 'DOLLARS',
        fundType: 'CASH',
        shareWithdrawal: false,
      };
    case 'RELEASE_ELECTION':
      return { actionDescription: words.elected };
    case 'OFFERING_RELEASE':
      return { actionDescription: words.released };
  }
};

/** One entry of the history, as the list and each detail record tell it. */
export const historyItem = (transaction: Transaction, holdings: Holdings, words: Words) => {
  const { key, kind, state, reference, date, fund } = transaction;
  const txApiType = apiTypeOf(transaction);
  const sources = sourcesOf(transaction, holdings);
  const isElection = kind === 'RELEASE_ELECTION';
  // Only the first source supplies the unit. Not every source has that field and the list may be
  // empty, hence the check before it is read.
  const [first] = sources;
  // The order of the spreads matters: a field returned by kindFields overrides one of the same
  // name above it.
  return {
    txApiType,
    [KEY_FIELDS[txApiType]]: key,
    txNoun: words[kind],
    referenceNumber: reference,
    transactionDate: date,
    createdInstant: enteredAt(transaction),
    status: statusCodeOf(transaction),
    statusDescription: words[state],
    statusComplete: state === 'COMPLETE',
    statusCancelled: state === 'CANCELLED',
    statusExpired: state === 'EXPIRED',
    statusPendingDistribution: kind !== 'EXERCISE' && !isElection && state === 'IN_PROGRESS',
    quantity: transactionQuantity(transaction).toFixed(),
    awardNamePlural: first && 'unit' in first ? first.unit : undefined,
    awardTypeOrPlanNames: sources.map(({ name }) => name).join(', '),
    proceedsSummaries: proceedsSummaries(transaction, holdings),
    fundCurrency: fundCurrency(fund),
    symbol: isOnExchange(fund) ? tickerOf(fund) : undefined,
    exchange: isOnExchange(fund) ? EXCHANGE : undefined,
    changeTypesAllowed: changesAllowed(transaction),
    ...orderFields(transaction),
    ...kindFields(transaction, holdings, words),
  };
};
