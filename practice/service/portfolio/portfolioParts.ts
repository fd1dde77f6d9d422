/*
 * Breaks awards, plan lots, waiting cash and certificates into one flat list of parts, each with a
 * state, a date and a worth. The functions for a single holding serve the chunks, while
 * portfolioParts joins them for the whole. Callers then select with inState and add up with
 * worthOf and quantityOf, which is where currencies are first converted.
 */
import Big from 'big.js';
import { isFree, plansOf } from './currentPlans';
import type { CurrentPlan, HeldLot } from './currentPlans';
import { latestOf, today } from '../dates';
import { convert } from '../exchangeRates';
import { priceOf } from '../funds';
import type { FundName } from '../funds';
import {
  awardTypesOf,
  grantQuantities,
  hasEnded,
  isInProgress,
  unitWorth,
  vestedQuantity,
} from './grants';
import type { CurrentAwardType, CurrentGrant } from './grants';
import type { Certificate, Holdings } from '../holdings';
import { money, sum, times } from '../money';
import type { Money } from '../money';
import { cashAwaitingInvestment } from './purchasePlans';
import { settlementDate } from '../transactions';

/**
 * A piece of a portfolio that became or becomes available at one time. Every total that the service
 * tells, by holding, by year, by type or in all, adds up these pieces, so that they agree.
 */
export type Part = {
  readonly category: 'AWARD' | 'SAVINGS_PLAN' | 'SECURITY';
  readonly typeName: string;
  readonly fund: FundName;
  readonly state: 'AVAILABLE' | 'IN_PROGRESS' | 'FUTURE' | 'POTENTIAL';
  /**
   * Today for what is available and never an earlier day for the rest, so grouping by year or
   * month does not put waiting parts in the past.
   */
  readonly availableFrom: string;
  /** Absent for money that waits to be invested. */
  readonly quantity?: Big;
  /**
   * Kept in the currency of its source; parts must go through worthOf before they are added.
   */
  readonly worth: Money;
};

const grantParts = (typeName: string, grant: CurrentGrant): readonly Part[] => {
  // An ended grant gives no parts, so it drops out of every total at once.
  if (hasEnded(grant)) {
    return [];
  }
  const part = (state: Part['state'], availableFrom: string, quantity: Big): Part => ({
    category: 'AWARD',
    typeName,
    fund: grant.fund,
    state,
    availableFrom,
    quantity,
    worth: times(unitWorth(grant), quantity),
  });
  // The comparison is strict: a vest dated today gives no part of its own and can only show in the
  // available quantity. A settlement date that has passed is moved up to today.
  return [
    part('AVAILABLE', today(), grantQuantities(grant).available),
    ...grant.movements
      .filter(isInProgress)
      .map(({ transaction, quantity }) =>
        part('IN_PROGRESS', latestOf(today(), settlementDate(transaction)), Big(quantity)),
      ),
    ...grant.vests
      .filter(({ date }) => date > today())
      .map(vest => part(vest.potential ? 'POTENTIAL' : 'FUTURE', vest.date, vestedQuantity(vest))),
  ];
};

export const awardTypeParts = ({ name, grants }: CurrentAwardType): readonly Part[] =>
  grants.flatMap(grant => grantParts(name, grant));

/**
 * Leaving is checked first, so a lot on its way out is in progress whatever isFree would say of
 * it.
 */
const lotState = (lot: HeldLot): Part['state'] => {
  if (lot.leavesOn) {
    return 'IN_PROGRESS';
  }
  return isFree(lot) ? 'AVAILABLE' : 'FUTURE';
};

/** The parts of one fund of a plan; money that waits to be invested belongs to the first fund. */
export const planFundParts = (
  plan: CurrentPlan,
  { fund, held }: CurrentPlan['funds'][number],
): readonly Part[] => {
  const common = { category: 'SAVINGS_PLAN', typeName: plan.name, fund } as const;
  // A lot is available only when its last obstacle is gone. If it vests on 2025-03-01 and stays
  // restricted until 2026-01-15, the later date counts; if all its dates have passed, it is today.
  const lotPart = (lot: HeldLot): Part => {
    const quantity = Big(lot.quantity);
    return {
      ...common,
      state: lotState(lot),
      availableFrom: latestOf(
        today(),
        lot.leavesOn ?? '',
        lot.vestsOn ?? '',
        lot.unrestrictedOn ?? '',
      ),
      quantity,
      worth: times(priceOf(fund), quantity),
    };
  };
  const waiting = cashAwaitingInvestment(plan);
  // The waiting amount belongs to the plan as a whole. Giving it to each of three funds would
  // count it three times, so only the first gets it, and an amount of zero makes no part.
  const hasWaiting = fund === plan.funds[0]?.fund && waiting.amount.gt(0);
  const cash: Part = { ...common, state: 'AVAILABLE', availableFrom: today(), worth: waiting };
  return [...held.map(lotPart), ...(hasWaiting ? [cash] : [])];
};

export const certificateParts = (certificates: readonly Certificate[]): readonly Part[] =>
  certificates
    .filter(({ cancelled }) => !cancelled)
    .map(({ fund, designation, quantity }) => ({
      category: 'SECURITY',
      typeName: designation,
      fund,
      state: 'AVAILABLE',
      availableFrom: today(),
      quantity: Big(quantity),
      worth: times(priceOf(fund), Big(quantity)),
    }));

/**
 * Sums over the whole portfolio see only what is joined here, so a further kind of holding has to
 * be added to this list as well as given its own parts.
 */
export const portfolioParts = (holdings: Holdings): readonly Part[] => [
  ...awardTypesOf(holdings).flatMap(awardTypeParts),
  ...plansOf(holdings).flatMap(plan => plan.funds.flatMap(fund => planFundParts(plan, fund))),
  ...certificateParts(holdings.certificates),
];

/**
 * Each worth is converted before the sum, because parts of different funds can be in different
 * currencies.
 */
export const worthOf = (parts: readonly Part[], currency: string): Money =>
  money(sum(parts.map(({ worth }) => convert(worth, currency).amount)), currency);

export const quantityOf = (parts: readonly Part[]): Big =>
  sum(parts.map(({ quantity }) => quantity ?? Big(0)));

/**
 * Returns the same objects in their old order, which chunkAmounts relies on when it excludes parts
 * by identity.
 */
export const inState = (parts: readonly Part[], ...states: readonly Part['state'][]) =>
  parts.filter(({ state }) => states.includes(state));
