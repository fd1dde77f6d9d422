/*
 * Describes holdings in which things fall due today: an option grant that ends and a limit order
 * that runs out. The pending sale draws on a lot of the first plan, and is tied to it by plan id,
 * date and money source.
 */
import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { Holdings } from '../holdings';

/**
 * Worked out once, when the module loads, so the lot and the sale that names it carry the same
 * date in each call.
 */
const LATEST = inMonths(-8);

/**
 * The sale takes 2 of the 8.5 shares in the later lot of plan 131, and has no fills while it is
 * pending. The earlier lot has seven decimals, within the eight that decimalPlaces gives.
 */
export const jisoosHoldings = (): Holdings => ({
  ...NOTHING,
  awardTypes: [
    {
      awardTypePK: '695',
      name: 'Stock Options',
      unit: 'options',
      grants: [
        {
          employeeGrantPK: '19601',
          name: 'Lens Options',
          number: 'OPT-7101',
          date: inMonths(-60),
          fund: 'dalmaji',
          price: 61200,
          vests: [{ date: inMonths(-48), quantity: 30 }],
          // No limit order can be over by then.
          endsOn: inDays(0),
        },
      ],
    },
  ],
  plans: [
    {
      savingsPlanId: 131,
      type: 'PTPM',
      level: 'SAVINGS_PLAN',
      name: 'Growth Share Plan',
      sales: ['REALTIME', 'BULK'],
      picksAcquisitions: true,
      decimalPlaces: 8,
      funds: [
        {
          fund: 'dalmaji',
          lots: [
            { date: inMonths(-20), quantity: 12.1234567, moneySource: 'Employee' },
            { date: LATEST, quantity: 8.5, moneySource: 'Employee' },
          ],
        },
      ],
      enrollments: [],
    },
    {
      savingsPlanId: 132,
      type: 'NQ_OFRN',
      level: 'SAVINGS_PLAN',
      name: 'Dividend Account',
      funds: [
        {
          fund: 'euroCash',
          lots: [{ date: inMonths(-3), quantity: 80.205, moneySource: 'Dividends' }],
        },
      ],
      enrollments: [],
    },
  ],
  transactions: [
    {
      kind: 'SALE',
      key: '88501',
      reference: 'SL-5101',
      fund: 'dalmaji',
      date: inDays(0),
      state: 'PENDING',
      savingsPlanId: 131,
      lots: [{ date: LATEST, moneySource: 'Employee', quantity: 2 }],
      // Changed now, it is good till the next day on which the exchange is open.
      order: { type: 'LIMIT_ONE_DAY', limitPrice: 96000, goodTillDate: inDays(0), fills: [] },
    },
  ],
});
