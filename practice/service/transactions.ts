import Big from 'big.js';
import type { DeliveryInstructions } from '../../app/transactions/delivery/deliveryRecords';
import type { FundName } from './funds';
import { sum } from './money';
import type { Account } from './world';
import { lacksDestination } from './transactions/deliveryMethods';

/**
 * What a participant has done. The history, the movements of a grant, the timeline and what is left
 * of a holding all follow from these records, so an act needs only to add or change one.
 */

export type Fill = {
  /** Local time of the exchange. */
  readonly time: string;
  readonly quantity: number;
  readonly price: number;
};

export type OrderType = 'MARKET' | 'LIMIT' | 'LIMIT_ONE_DAY' | 'LIMIT_GOOD_TILL_CANCEL';

/** How the shares that are sold go to the exchange. */
export type Order = {
  readonly type: OrderType;
  readonly limitPrice?: number;
  readonly goodTillDate?: string;
  readonly fills: readonly Fill[];
  /** What the participant last asked to change of it. */
  readonly change?: {
    readonly type: 'CHANGE_ORDER' | 'CANCEL_ORDER';
    readonly status: 'PENDING' | 'REJECTED' | 'APPROVED';
    readonly quantity?: number;
    readonly order?: Pick<Order, 'type' | 'limitPrice' | 'goodTillDate'>;
  };
};

type Common = {
  readonly key: string;
  readonly reference: string;
  readonly date: string;
  /** When it was entered on that date; the afternoon when absent. */
  readonly time?: string;
  /** PENDING until it has a price, IN_PROGRESS until it is settled. */
  readonly state: 'PENDING' | 'IN_PROGRESS' | 'COMPLETE' | 'CANCELLED' | 'EXPIRED';
  readonly settlesOn?: string;
  readonly fund: FundName;
  /** Of a share on that day; shares that went to the exchange have the prices of their fills. */
  readonly price?: number;
  readonly order?: Order;
  /** As it was chosen; what is not chosen goes to the first destination of its method. */
  readonly delivery?: DeliveryInstructions;
  readonly directionFormHtml?: string;
  readonly disclaimerHtml?: string;
  readonly byOutsideBroker?: boolean;
  /** Rarer fields of the detail record, which nothing else depends on. */
  readonly rareDetails?: Readonly<Record<string, unknown>>;
};

export type ExerciseMethod = 'SELL_ALL' | 'SELL_TO_COVER' | 'HOLD' | 'CASH_SETTLED_SAR';

/** The shares that are not sold are kept. */
export type Exercise = Common & {
  readonly kind: 'EXERCISE';
  readonly method: ExerciseMethod;
  readonly grants: readonly GrantQuantity[];
  readonly sold: number;
  readonly isAtAdjustedPrice?: boolean;
};

export type ReleaseMethod =
  | 'NO_TXS_WH'
  | 'SELL_FOR_TXS'
  | 'SELL_ALL'
  | 'WH_FOR_TXS_KEEP_BLNC_PAY_FEES_SPRT';

export type Release = Common & {
  readonly kind: 'RELEASE';
  readonly method: ReleaseMethod;
  readonly grants: readonly GrantQuantity[];
  readonly sold: number;
  /** Kept back by the company to pay the taxes. */
  readonly withheld?: number;
};

export type ReleaseElection = Common & {
  readonly kind: 'RELEASE_ELECTION';
  readonly method: ReleaseMethod;
  readonly grants: readonly GrantQuantity[];
  readonly releasesOn: string;
};

/** Out of a purchase plan. Money counts as shares of a cash fund, each worth one. */
export type Withdrawal = Common & {
  readonly kind: 'SALE' | 'TRANSFER' | 'CASH_WITHDRAWAL' | 'OFFERING_RELEASE';
  readonly savingsPlanId: number;
  readonly lots: readonly LotQuantity[];
  /** When a share of all was asked for, and not a number. */
  readonly percent?: number;
  /** Another plan of the participant; elsewhere when absent. */
  readonly toPlan?: string;
  /** Of the shares that an offering releases; the others are delivered. */
  readonly sold?: number;
};

/** What was saved under a contract, paid back. */
export type SavingsRefund = Common & {
  readonly kind: 'SAVINGS_REFUND';
  readonly contractPK: string;
  readonly amount: number;
};

/** Cash for the dividends that the units of a grant have earned. */
export type DividendPayment = Common & {
  readonly kind: 'DIVIDEND_PAYMENT';
  readonly employeeGrantPK: string;
  readonly amount: number;
};

export type Transaction =
  | Exercise
  | Release
  | ReleaseElection
  | Withdrawal
  | SavingsRefund
  | DividendPayment;

export type GrantQuantity = { readonly employeeGrantPK: string; readonly quantity: number };

/** So many shares of what was bought on that date with that kind of money. */
export type LotQuantity = {
  readonly date: string;
  readonly moneySource: string;
  readonly quantity: number;
};

export const enteredAt = ({ date, time = '14:30:00' }: Transaction): string => `${date}T${time}Z`;

/** Neither cancelled nor expired: it took, or will take, what it names. */
export const counts = ({ state }: Transaction): boolean =>
  state !== 'CANCELLED' && state !== 'EXPIRED';

export const isUnderWay = ({ state }: Transaction): boolean =>
  state === 'PENDING' || state === 'IN_PROGRESS';

/** It has its price, so that its amounts are known. */
export const isPriced = ({ state }: Transaction): boolean =>
  state === 'IN_PROGRESS' || state === 'COMPLETE';

export const settlementDate = ({ date, settlesOn }: Transaction): string => settlesOn ?? date;

export const quantityOfAll = (parts: readonly { readonly quantity: number }[]): Big =>
  sum(parts.map(({ quantity }) => Big(quantity)));

export const transactionQuantity = (transaction: Transaction): Big => {
  switch (transaction.kind) {
    case 'EXERCISE':
    case 'RELEASE':
    case 'RELEASE_ELECTION':
      return quantityOfAll(transaction.grants);
    case 'SALE':
    case 'TRANSFER':
    case 'CASH_WITHDRAWAL':
    case 'OFFERING_RELEASE':
      return quantityOfAll(transaction.lots);
    case 'SAVINGS_REFUND':
    case 'DIVIDEND_PAYMENT':
      return Big(transaction.amount);
  }
};

/** Both belong to no other transaction of the account. */
export const newKeys = ({ holdings }: Account, prefix: string) => {
  const count = holdings.transactions.length;
  return { key: String(95001 + count), reference: `${prefix}-${30001 + count}` };
};

/** Of each vest only the latest election holds. */
const replaces = (latest: Transaction, earlier: Transaction): boolean =>
  latest.kind === 'RELEASE_ELECTION' &&
  earlier.kind === 'RELEASE_ELECTION' &&
  earlier.releasesOn === latest.releasesOn &&
  earlier.grants[0]?.employeeGrantPK === latest.grants[0]?.employeeGrantPK;

export const record = (account: Account, transaction: Transaction): void => {
  if (transaction.delivery && lacksDestination(transaction.delivery)) {
    throw new Error('Nobody knows where to send it.');
  }
  const { holdings } = account;
  const earlier = holdings.transactions.map(one =>
    replaces(transaction, one) ? { ...one, state: 'CANCELLED' as const } : one,
  );
  account.holdings = { ...holdings, transactions: [...earlier, transaction] };
};

/** Changes how one stands; cancelled or expired it gives back what it took. */
export const amend = (
  account: Account,
  key: string,
  change: Partial<Pick<Transaction, 'state' | 'settlesOn' | 'price' | 'order'>>,
): void => {
  const { holdings } = account;
  const transactions = holdings.transactions.map(one =>
    one.key === key ? { ...one, ...change } : one,
  );
  account.holdings = { ...holdings, transactions };
};
