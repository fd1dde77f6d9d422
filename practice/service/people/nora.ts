/*
 * Builds a set of holdings made up of four share plans; whatever else the holdings need comes from
 * NOTHING. Each plan has its own function, called when norasHoldings runs, so the date offsets are
 * worked out on each call and not once when the module loads. The plan ids must differ, because
 * withdrawals are matched to a plan by its id and to a holding within it by the fund. Within a
 * fund, a lot is known by its date and money source together.
 */
import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { Holdings, PurchasePlan } from '../holdings';

/** Only whole shares are traded. Those of another company cannot be sold along. */
const bonusPlan = (): PurchasePlan => ({
  savingsPlanId: 101,
  type: 'NQ_OFRN',
  level: 'SAVINGS_PLAN',
  name: 'Bonus Share Plan',
  funds: [
    {
      fund: 'larkmoor',
      lots: [
        { date: inMonths(-30), quantity: 40, moneySource: 'Bonus' },
        { date: inMonths(-18), quantity: 25, moneySource: 'Bonus', unrestrictedOn: inMonths(6) },
        { date: inMonths(-6), quantity: 10.7, moneySource: 'Dividends' },
      ],
    },
    {
      fund: 'tesselby',
      lots: [{ date: inMonths(-44), quantity: 120, moneySource: 'Merger' }],
    },
  ],
  enrollments: [],
});

/**
 * The last two lots share a date and differ in money source, which keeps them apart when a sale
 * names the lot it takes from. With the same source, one sale would be taken off both.
 */
const purchasePlan = (): PurchasePlan => ({
  savingsPlanId: 102,
  type: 'US_423',
  level: 'SAVINGS_PLAN',
  name: 'Employee Stock Purchase Plan',
  sales: ['REALTIME', 'BULK'],
  picksAcquisitions: true,
  decimalPlaces: 4,
  funds: [
    {
      fund: 'larkmoor',
      lots: [
        { date: inMonths(-26), quantity: 12.25, moneySource: 'Employee', pricePaid: 51.8925 },
        { date: inMonths(-20), quantity: 11.5, moneySource: 'Employee', pricePaid: 58.3015 },
        { date: inMonths(-14), quantity: 10.875, moneySource: 'Employee', pricePaid: 62.135 },
        { date: inMonths(-8), quantity: 9.375, moneySource: 'Employee', pricePaid: 70.4735 },
        { date: inMonths(-8), quantity: 3, moneySource: 'Company match', pricePaid: 0 },
      ],
    },
  ],
  enrollments: [],
});

/**
 * An old lot and one of only twelve days ago, so that picking acquisitions has a real choice.
 */
const partnerPlan = (): PurchasePlan => ({
  savingsPlanId: 103,
  type: 'PTPM',
  level: 'SAVINGS_PLAN',
  name: 'Partner Share Plan',
  sales: ['BULK'],
  picksAcquisitions: true,
  funds: [
    {
      fund: 'larkmoor',
      lots: [
        { date: inMonths(-15), quantity: 30, moneySource: 'Partner' },
        { date: inDays(-12), quantity: 8, moneySource: 'Partner' },
      ],
    },
  ],
  enrollments: [],
});

/**
 * The quantity of a cash lot is an amount of money in the currency of its fund. Of the 80.2 in
 * euros, 20.2 stays restricted for another 40 days.
 */
const dividendAccount = (): PurchasePlan => ({
  savingsPlanId: 104,
  type: 'NQ_OFRN',
  level: 'SAVINGS_PLAN',
  name: 'Dividend Account',
  funds: [
    {
      fund: 'dollarCash',
      lots: [{ date: inMonths(-5), quantity: 240.55, moneySource: 'Dividends' }],
    },
    {
      fund: 'euroCash',
      lots: [
        { date: inMonths(-4), quantity: 60, moneySource: 'Dividends' },
        {
          date: inMonths(-1),
          quantity: 20.2,
          moneySource: 'Dividends',
          unrestrictedOn: inDays(40),
        },
      ],
    },
    { fund: 'yenCash', lots: [{ date: inMonths(-2), quantity: 12500, moneySource: 'Dividends' }] },
  ],
  enrollments: [],
});

/**
 * NOTHING has to be spread first, or its own plans would replace these.
 */
export const norasHoldings = (): Holdings => ({
  ...NOTHING,
  plans: [bonusPlan(), purchasePlan(), partnerPlan(), dividendAccount()],
});
