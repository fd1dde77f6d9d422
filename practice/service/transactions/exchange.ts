import Big from 'big.js';
import type { OrderAttributes } from '../../../app/transactions/orders/orderAttributes';
import { inDays, today, workday } from '../dates';
import { isOnExchange, priceOf, priceStepOf } from '../funds';
import type { FundName } from '../funds';
import { jsonMoney, money } from '../money';
import type { Money } from '../money';
import { soldQuantity } from './outcomes';
import { amend, quantityOfAll } from '../transactions';
import type { Fill, Order, Transaction } from '../transactions';
import type { Words } from '../words';
import type { Account } from '../world';

export const EXCHANGE_STATES = [
  'OPEN',
  'NOT_A_BUSINESS_DAY',
  'BEFORE_MARKET_OPEN',
  'AFTER_MARKET_CLOSE',
  'LUNCH_BREAK',
] as const;

/** By how much a price differs from that of the portfolio, one request after the other. */
const MOVES = [0, 0.12, 0.31, -0.08, 0.05, -0.22];

/** The stock exchange of one world. */
export class Exchange {
  state: (typeof EXCHANGE_STATES)[number] = 'OPEN';
  #moment = 0;

  /** While it is open, each quote is another one. */
  quote(fund: FundName): Money {
    const { amount, currency } = priceOf(fund);
    if (this.state === 'OPEN' && isOnExchange(fund)) {
      this.#moment += 1;
    }
    const move = MOVES[this.#moment % MOVES.length] ?? 0;
    return isOnExchange(fund) ? money(amount.plus(move), currency) : priceOf(fund);
  }
}

const now = (): string => `${today()}T${new Date().toTimeString().slice(0, 8)}`;

const SETTLEMENT_DAYS = 2;

/** With the last of its fills an order waits for nothing but its settlement. */
const withFill = (order: Order, fill: Fill, quantity: number) => {
  const fills = [...order.fills, fill];
  return quantityOfAll(fills).gte(quantity)
    ? {
        order: { ...order, fills },
        state: 'IN_PROGRESS' as const,
        settlesOn: inDays(SETTLEMENT_DAYS),
      }
    : { order: { ...order, fills }, state: 'PENDING' as const };
};

/** What a transaction becomes by its order: filled at once when the exchange and the price allow. */
export const placeOrder = (
  exchange: Exchange,
  fund: FundName,
  quantity: number,
  { orderSubType, limitPrice, goodTillDate }: OrderAttributes,
): Pick<Transaction, 'order' | 'state' | 'settlesOn'> => {
  const order: Order = {
    type: orderSubType,
    limitPrice: limitPrice ? Number(limitPrice.amount) : undefined,
    goodTillDate: goodTillDate ?? undefined,
    fills: [],
  };
  const price = exchange.quote(fund).amount.toNumber();
  return exchange.state === 'OPEN' && price >= (order.limitPrice ?? 0)
    ? withFill(order, { time: now(), quantity, price }, quantity)
    : { order, state: 'PENDING' };
};

/** Sells some more of the shares of an open order. */
export const fillOrder = (account: Account, key: string, quantity: number): boolean => {
  const transaction = account.holdings.transactions.find(one => one.key === key);
  if (!transaction?.order || transaction.state !== 'PENDING') {
    return false;
  }
  const { order, fund } = transaction;
  const price = order.limitPrice ?? priceOf(fund).amount.toNumber();
  const ordered = soldQuantity(transaction).toNumber();
  amend(account, key, withFill(order, { time: now(), quantity, price }, ordered));
  return true;
};

const LONGEST_ORDER = 90;

/** Until when an order is good at least. */
const earliestDay = (): string => workday(inDays(1));

/** A workday on which the exchange stays closed. */
export const exchangeHoliday = (): string => workday(inDays(7));

/** Why the exchange does not take an order. */
export const problemsOfOrder = (
  fund: FundName,
  { orderSubType, limitPrice, goodTillDate }: OrderAttributes,
  words: Words,
  /** The end of the options that are sold with it. */
  lastDay = inDays(LONGEST_ORDER),
): readonly string[] => {
  const isOffStep = !!limitPrice && !Big(limitPrice.amount).mod(priceStepOf(fund).amount).eq(0);
  const hasDay = orderSubType === 'LIMIT' || orderSubType === 'LIMIT_ONE_DAY';
  const isTooEarly = hasDay && (goodTillDate ?? '') < earliestDay();
  const isTooLate = orderSubType !== 'MARKET' && (goodTillDate ?? earliestDay()) > lastDay;
  return [
    ...(isOffStep ? [words.priceOffStep] : []),
    ...(isTooEarly || isTooLate ? [words.noSuchOrderDay] : []),
  ];
};

/** What every page that takes an order offers. */
export const orderOffer = (exchange: Exchange, fund: FundName) => ({
  allowedOrderSubTypes: ['MARKET', 'LIMIT', 'LIMIT_ONE_DAY', 'LIMIT_GOOD_TILL_CANCEL'],
  limitOrderSelectionData: {
    limitPriceIncrement: jsonMoney(priceStepOf(fund)),
    minGoodTillDate: earliestDay(),
    maxGoodTillDate: inDays(LONGEST_ORDER),
    maxGoodTillDateOffset: LONGEST_ORDER,
    defaultGoodTillDate: earliestDay(),
    goodTillDateEditable: true,
    holidays: [exchangeHoliday()],
  },
  exchangeOpeningInfo: { exchangeOpeningState: exchange.state },
});
