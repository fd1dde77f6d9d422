/*
 * Makes a set of share plans, each in a different state of joining, contributing or waiting. The
 * helpers current and next supply offering dates that follow on, one ending at four months where
 * the other starts, and purchases supplies the lots already bought. Each plan then varies its
 * terms, its enrollments or its dates, and mirasHoldings gathers them all.
 */
import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { Enrollment, Holdings, PurchasePlan } from '../holdings';

/**
 * An enrollment may have no offering, as in blocked, so the undefined case is taken off for
 * helpers that do return one.
 */
type Offering = NonNullable<Enrollment['offering']>;

/** Half a year that has begun, and that nobody can join any more. */
const current = (subscriptionId: number): Offering => ({
  subscriptionId,
  start: inMonths(-2),
  end: inMonths(4),
  windowStart: inMonths(-3),
  windowEnd: inMonths(-2),
});

/** The half-year after it, which can be joined now. */
const next = (subscriptionId: number): Offering => ({
  subscriptionId,
  start: inMonths(4),
  end: inMonths(10),
  windowStart: inDays(-4),
  windowEnd: inDays(24),
});

/**
 * Lots go back half a year at a time from the start of the current offering: purchases(22, 19.5)
 * dates 22 shares at -2 months and 19.5 at -8. Quantities are therefore passed newest first.
 */
const purchases = (...quantities: readonly number[]): PurchasePlan['funds'] => [
  {
    fund: 'larkmoor',
    lots: quantities.map((quantity, index) => ({
      date: inMonths(-2 - 6 * index),
      quantity,
      moneySource: 'Employee',
    })),
  },
];

/**
 * Nothing has been bought and there is no contribution yet, only an ELIGIBLE enrollment whose
 * window is open now.
 */
const toJoin = (): PurchasePlan => ({
  savingsPlanId: 121,
  type: 'US_423',
  level: 'OFFERING',
  name: 'Growth Share Plan',
  terms: {
    cash: { minimum: 10, maximum: 2500 },
    percent: { minimum: 1, maximum: 15 },
    hasFractions: true,
    isEvergreen: true,
    reading: ['PAGE', 'TERMS'],
  },
  funds: [],
  enrollments: [{ status: 'ELIGIBLE', offering: next(601) }],
});

/** Two changes and one pause are left this year. */
const asAWhole = (): PurchasePlan => ({
  savingsPlanId: 122,
  type: 'NQ_OFRN',
  level: 'SAVINGS_PLAN',
  name: 'Global Share Plan',
  terms: {
    cash: { minimum: 10, maximum: 1000 },
    percent: { minimum: 1, maximum: 10 },
    hasFractions: true,
    changesLeft: 2,
    pausesLeft: 1,
    cashActions: ['PURCHASE', 'REFUND'],
    asksInsiders: true,
  },
  funds: purchases(22, 19.5),
  enrollments: [
    {
      status: 'ENROLLED',
      offering: current(602),
      contribution: { type: 'CURRENCY', value: 250, monthlyAmount: 250, since: inMonths(-2) },
    },
  ],
});

/**
 * The contribution stays on the suspended enrollment, with an until date 20 days back to show when
 * it stopped. Its 6 percent comes to 480 a month, which implies a monthly pay of 8000; withPeriods
 * agrees, with 400 at 5 percent, so the two should change together.
 */
const paused = (): PurchasePlan => ({
  savingsPlanId: 123,
  type: 'US_423',
  level: 'OFFERING',
  name: 'Matching Share Plan',
  funds: purchases(14),
  enrollments: [
    {
      status: 'SUSPENDED',
      offering: current(603),
      contribution: {
        type: 'PERCENT',
        value: 6,
        monthlyAmount: 480,
        since: inMonths(-2),
        until: inDays(-20),
      },
    },
  ],
});

/** Until the next period the contribution can only fall. */
const withPeriods = (): PurchasePlan => ({
  savingsPlanId: 124,
  type: 'PTPM',
  level: 'OFFERING',
  name: 'Annual Share Plan',
  terms: { percent: { maximum: 7.5 }, ceiling: 1800, hasFractions: true, mayNot: 'INCREASE' },
  funds: purchases(30),
  enrollments: [
    {
      status: 'ENROLLED',
      offering: current(604),
      contribution: { type: 'PERCENT', value: 5, monthlyAmount: 400, since: inMonths(-2) },
    },
    { status: 'ELIGIBLE', offering: next(605) },
  ],
});

/** Joined for good, at the most that the plan takes. */
const atMaximum = (): PurchasePlan => ({
  savingsPlanId: 127,
  type: 'PTPM',
  level: 'OFFERING',
  name: 'Evergreen Share Plan',
  terms: { cash: { minimum: 120, maximum: 3000 }, isEvergreen: true },
  funds: purchases(11),
  enrollments: [
    {
      status: 'ENROLLED',
      offering: current(607),
      contribution: {
        type: 'CURRENCY',
        value: 3000,
        monthlyAmount: 250,
        since: inMonths(-2),
        keepsAtMaximum: true,
      },
    },
  ],
});

/** Its shares are being bought just now. */
const blocked = (): PurchasePlan => ({
  savingsPlanId: 125,
  type: 'US_423',
  level: 'SAVINGS_PLAN',
  name: 'Founders Share Plan',
  terms: { cash: { minimum: 50, maximum: 500 }, isBlocked: true },
  funds: purchases(8),
  enrollments: [
    {
      status: 'ENROLLED',
      contribution: { type: 'CURRENCY', value: 100, monthlyAmount: 100, since: inMonths(-8) },
    },
  ],
});

/**
 * The window dates come after the spread so that they replace the open window from next. The start
 * stays at four months, which is after the window closes in 60 days.
 */
const yetToOpen = (): PurchasePlan => ({
  savingsPlanId: 126,
  type: 'US_423',
  level: 'OFFERING',
  name: 'Summer Share Plan',
  funds: [],
  enrollments: [
    {
      status: 'ELIGIBLE',
      offering: { ...next(606), windowStart: inDays(30), windowEnd: inDays(60) },
    },
  ],
});

/**
 * Plan ids and subscription ids are different throughout, so a new plan needs unused ones. In
 * atMaximum the value equals the cash maximum of 3000, twelve times its 250 a month, so raising
 * one means raising the others.
 */
export const mirasHoldings = (): Holdings => ({
  ...NOTHING,
  plans: [toJoin(), asAWhole(), paused(), withPeriods(), blocked(), yetToOpen(), atMaximum()],
});
