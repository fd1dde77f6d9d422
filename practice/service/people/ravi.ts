/*
 * Builds one share incentive plan and gives it to two sets of holdings that differ in their facts
 * about leaving. The plan is built anew for each, so the two share no objects, though ids and lots
 * are alike. Where a lot is still restricted, its age and the time left add up to 36 months, as in
 * 20 + 16 and 10 + 26; keep that sum when moving a date.
 */
import { inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { Holdings, PurchasePlan } from '../holdings';

/** Shares of each age: free of tax after five years, lost before three when the company gave them. */
const incentivePlan = (): PurchasePlan => ({
  savingsPlanId: 111,
  type: 'UK_SIP',
  level: 'SAVINGS_PLAN',
  name: 'Share Incentive Plan',
  sales: ['BULK'],
  decimalPlaces: 2,
  closedSources: ['Free Shares'],
  funds: [
    {
      fund: 'tesselby',
      lots: [
        { date: inMonths(-72), quantity: 310.5, moneySource: 'Partnership Shares' },
        { date: inMonths(-72), quantity: 155, moneySource: 'Matching Shares' },
        { date: inMonths(-40), quantity: 84.25, moneySource: 'Partnership Shares' },
        {
          date: inMonths(-20),
          quantity: 60,
          moneySource: 'Matching Shares',
          unrestrictedOn: inMonths(16),
        },
        { date: inMonths(-14), quantity: 22.4, moneySource: 'Dividend Shares' },
        {
          date: inMonths(-10),
          quantity: 40,
          moneySource: 'Free Shares',
          unrestrictedOn: inMonths(26),
        },
      ],
    },
    {
      fund: 'poundCash',
      lots: [
        { date: inMonths(-2), quantity: 31.2, moneySource: 'Dividend Shares' },
        { date: inMonths(-1), quantity: 75, moneySource: 'Partnership Shares' },
      ],
    },
  ],
  enrollments: [],
});

/**
 * Both requirements are set together here, and nothing says that the employment is over.
 */
export const ravisHoldings = (): Holdings => ({
  ...NOTHING,
  plans: [incentivePlan()],
  leaving: { needsPreclearance: true, needsDirectionForm: true },
});

/**
 * Same plan, but with the employment already over and neither of the two requirements set.
 */
export const theosHoldings = (): Holdings => ({
  ...NOTHING,
  plans: [incentivePlan()],
  leaving: { isAfterEmployment: true },
});
