/*
 * Derives one flat list of happenings from the holdings: vests, movements and expiry of grants,
 * purchases and contributions of plans, and the remaining transactions. allHappenings joins them
 * unsorted, and callers choose the order with oldestFirst or newestFirst. Exercises and releases
 * are told through their grants alone, so that they do not appear twice. Whether something dated
 * is past or upcoming is judged against today at the time of the call.
 */
import Big from 'big.js';
import { today } from '../dates';
import { fundCurrency, isCashFund } from '../funds';
import { awardTypesOf, grantQuantities, hasEnded, isInProgress } from './grants';
import type { CurrentAwardType, CurrentGrant, Movement } from './grants';
import type { Enrollment, Grant, Holdings, PurchasePlan } from '../holdings';
import { money } from '../money';
import type { Money } from '../money';
import { cashAwaitingInvestment, contributionsTo, lotQuantity } from './purchasePlans';
import { amountsOf, cashPaid } from '../transactions/outcomes';
import { sourcesOf } from '../transactions/sources';
import { counts, isUnderWay, transactionQuantity } from '../transactions';
import type { Transaction } from '../transactions';

/** Something that happened to a holding, is under way, or is due. */
export type Happening = {
  readonly kind: 'VEST' | 'EXPIRY' | 'PURCHASE' | 'CONTRIBUTION' | Transaction['kind'];
  /**
   * Only transactions can be in progress; vests, purchases and expiries go from upcoming straight
   * to past.
   */
  readonly state: 'PAST' | 'IN_PROGRESS' | 'UPCOMING';
  readonly date: string;
  /** The award type or plan. */
  readonly source: string;
  readonly grant?: Grant;
  readonly quantity?: Big;
  /** What the quantity is counted in; shares when absent. */
  readonly unit?: string;
  readonly dividendUnits?: Big;
  readonly cash?: Money;
  readonly reference?: string;
};

/**
 * What is dated today is already past, in line with grantQuantities, which counts the vests of
 * today as vested.
 */
const stateOn = (date: string): Happening['state'] => (date > today() ? 'UPCOMING' : 'PAST');

/** Of one that took from several grants, only the transaction as a whole can tell its cash. */
const movementCash = (grant: CurrentGrant, { transaction, quantity }: Movement) => {
  // Hands over what the units cost to exercise: 50 options at 4.4 make 220, and a grant without a
  // price makes 0.
  const amounts = amountsOf(transaction, Big(grant.price ?? 0).times(quantity));
  // The gross amount decides whether there was cash at all, but the net amount is the one told.
  return amounts?.gross.gt(0) && transaction.grants.length === 1
    ? money(amounts.net, fundCurrency(grant.fund))
    : undefined;
};

export const grantHappenings = (
  awardType: CurrentAwardType,
  grant: CurrentGrant,
): readonly Happening[] => {
  const common = { source: awardType.name, unit: awardType.unit, grant };
  const { endsOn } = grant;
  // What expires leaves out units still under way: of 100 granted, with 60 exercised and 10 in
  // progress, 30 are unused.
  const { unused } = grantQuantities(grant);
  // Once a grant has ended, vests after its last day will not come and are left out, while those
  // up to and on that day stay. The fallback to the date itself is there for the type, as an ended
  // grant has an end.
  const vests = grant.vests.filter(({ date }) => !hasEnded(grant) || date <= (endsOn ?? date));
  return [
    ...vests.map(({ date, quantity, dividendUnits = 0 }): Happening => ({
      ...common,
      kind: 'VEST',
      state: stateOn(date),
      date,
      quantity: Big(quantity),
      dividendUnits: Big(dividendUnits),
    })),
    ...grant.movements.map((movement): Happening => ({
      ...common,
      kind: movement.transaction.kind,
      state: isInProgress(movement) ? 'IN_PROGRESS' : 'PAST',
      date: movement.transaction.date,
      quantity: Big(movement.quantity),
      reference: movement.transaction.reference,
      cash: movementCash(grant, movement),
    })),
    ...(endsOn && unused.gt(0)
      ? [
          {
            ...common,
            kind: 'EXPIRY',
            // Until the end of its last day, it can still be exercised.
            state: hasEnded(grant) ? 'PAST' : 'UPCOMING',
            date: grant.givenUpOn ?? endsOn,
            quantity: unused,
          } as const,
        ]
      : []),
  ];
};

/**
 * No quantity is given, which is why events describe a contribution by its money.
 */
export const contributionHappenings = (
  plan: PurchasePlan,
  enrollment: Enrollment,
): readonly Happening[] =>
  contributionsTo(plan, enrollment).map(({ date, cash }) => ({
    kind: 'CONTRIBUTION',
    state: 'PAST',
    date,
    source: plan.name,
    cash,
  }));

const purchaseHappenings = (plan: PurchasePlan): readonly Happening[] => {
  const common = { kind: 'PURCHASE', source: plan.name } as const;
  // Money put into a cash fund is not a purchase of shares, so those lots are left out.
  const lots = plan.funds.filter(({ fund }) => !isCashFund(fund)).flatMap(fund => fund.lots);
  // One purchase is told for each date, across funds and money sources: lots of 9.375 and 3 on the
  // same day become one of 12.375.
  const dates = [...new Set(lots.map(({ date }) => date))];
  return [
    ...dates.map((date): Happening => ({
      ...common,
      state: 'PAST',
      date,
      quantity: lotQuantity(lots.filter(lot => lot.date === date)),
    })),
    ...plan.enrollments.flatMap(({ status, offering }): readonly Happening[] => {
      // What was saved before somebody stopped still buys shares.
      const hasSaved =
        !!offering && offering.start <= today() && cashAwaitingInvestment(plan).amount.gt(0);
      // The purchase is due when the offering ends, so it is no longer upcoming on that day
      // itself. It carries no quantity.
      return offering && offering.end > today() && (status === 'ENROLLED' || hasSaved)
        ? [{ ...common, state: 'UPCOMING', date: offering.end }]
        : [];
    }),
  ];
};

/** What was done with shares of plans and with cash; the others belong to their grants. */
const otherTransactions = (holdings: Holdings): readonly Happening[] =>
  holdings.transactions.filter(counts).flatMap(transaction => {
    const { kind, fund, date, reference } = transaction;
    // Exercises and releases are told by grantHappenings. An election of how to release is not
    // told at all.
    if (kind === 'EXERCISE' || kind === 'RELEASE' || kind === 'RELEASE_ELECTION') {
      return [];
    }
    // In a cash fund the quantity is the money itself, so it is told as cash and the quantity is
    // left undefined. For shares, the cash is what was paid, if there is such an amount.
    const cash = isCashFund(fund)
      ? transactionQuantity(transaction)
      : cashPaid(transaction, holdings);
    return {
      kind,
      state: isUnderWay(transaction) ? 'IN_PROGRESS' : 'PAST',
      date,
      source: sourcesOf(transaction, holdings)
        .map(({ name }) => name)
        .join(', '),
      quantity: isCashFund(fund) ? undefined : transactionQuantity(transaction),
      cash: cash && money(cash, fundCurrency(fund)),
      reference,
    };
  });

/**
 * Comparing as text puts the dates in order because they are written with the year first.
 */
const byDate = (a: Happening, b: Happening): number => a.date.localeCompare(b.date);

/**
 * toSorted returns a new array, so the list passed in keeps its order.
 */
export const oldestFirst = (happenings: readonly Happening[]): readonly Happening[] =>
  happenings.toSorted(byDate);

/**
 * Swapping the two arguments, unlike reversing the sorted list, keeps happenings of the same day
 * in the order they came in.
 */
export const newestFirst = (happenings: readonly Happening[]): readonly Happening[] =>
  happenings.toSorted((a, b) => byDate(b, a));

/**
 * Offers do not appear, as awardTypesOf leaves them out, but the options of savings contracts do.
 */
export const allHappenings = (holdings: Holdings): readonly Happening[] => [
  ...awardTypesOf(holdings).flatMap(awardType =>
    awardType.grants.flatMap(grant => grantHappenings(awardType, grant)),
  ),
  ...holdings.plans.flatMap(plan => [
    ...purchaseHappenings(plan),
    ...plan.enrollments.flatMap(enrollment => contributionHappenings(plan, enrollment)),
  ]),
  ...otherTransactions(holdings),
];
