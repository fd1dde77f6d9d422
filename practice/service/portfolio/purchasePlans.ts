/*
 * Judges share lots by their dates and works out the cash that a purchase plan has gathered but
 * not yet invested. Dates are strings compared as text, which works only while they are written
 * year first. contributionsTo lists the monthly payments of one enrollment, and
 * cashAwaitingInvestment adds up those made after the last purchase.
 */
import Big from 'big.js';
import { addMonths, latestOf, today } from '../dates';
import { fundCurrency, isCashFund } from '../funds';
import type { Enrollment, Lot, PurchasePlan } from '../holdings';
import { money, sum } from '../money';
import type { Money } from '../money';

/**
 * A lot without a vesting date counts as vested, as does one that vests today.
 */
export const isVested = ({ vestsOn }: Lot): boolean => !vestsOn || vestsOn <= today();

/**
 * The restriction is over on the day itself, not the day after.
 */
export const isRestricted = ({ unrestrictedOn }: Lot): boolean =>
  unrestrictedOn !== undefined && unrestrictedOn > today();

/** Shares of a UK incentive plan leave it free of income tax after five years. */
export const wasFreeFromTax = ({ date }: Pick<Lot, 'date'>, on: string): boolean =>
  addMonths(date, 60) <= on;

export const isFreeFromTax = (lot: Lot): boolean => wasFreeFromTax(lot, today());

/**
 * The first fund decides for the whole plan; a plan without funds counts in USD.
 */
export const planCurrency = ({ funds: [first] }: PurchasePlan): string =>
  first ? fundCurrency(first.fund) : 'USD';

/** The contributions so far, one a month, oldest first. */
export const contributionsTo = (
  plan: PurchasePlan,
  { contribution, earlier = [], offering }: Enrollment,
): readonly { readonly date: string; readonly cash: Money }[] =>
  [...earlier, ...(contribution ? [contribution] : [])].flatMap(
    ({ since, until = today(), monthlyAmount }) => {
      // An offering that ends earlier cuts the contributions short.
      const last = offering && offering.end < until ? offering.end : until;
      // Each date is counted from since and not from the date before, so a short month does not
      // shift the later ones. From 15 January until 20 March this gives 15 February and 15 March.
      const dates: string[] = [];
      for (
        let date = addMonths(since, 1);
        date <= last;
        date = addMonths(since, dates.length + 1)
      ) {
        dates.push(date);
      }
      const cash = money(monthlyAmount, planCurrency(plan));
      return dates.map(date => ({ date, cash }));
    },
  );

/** What was contributed since the last purchase. */
export const cashAwaitingInvestment = (plan: PurchasePlan): Money => {
  // Lots of cash funds are no purchases, so they do not move the date after which cash is waiting.
  const purchases = plan.funds
    .filter(({ fund }) => !isCashFund(fund))
    .flatMap(({ lots }) => lots.map(({ date }) => date));
  const lastPurchase = latestOf(...purchases);
  // A refund takes the place of the last purchase for its enrollment, but the second filter still
  // drops anything up to that purchase, so the later of the two dates rules. A contribution on
  // that very day is not waiting.
  const waiting = plan.enrollments
    .flatMap(enrollment =>
      contributionsTo(plan, enrollment).filter(
        ({ date }) => date > (enrollment.refundedOn ?? lastPurchase),
      ),
    )
    .filter(({ date }) => date > lastPurchase);
  return money(sum(waiting.map(({ cash }) => cash.amount)), planCurrency(plan));
};

export const lotQuantity = (lots: readonly Lot[]): Big =>
  sum(lots.map(({ quantity }) => Big(quantity)));
