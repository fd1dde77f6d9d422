/*
 * Generates a long history of sales from one plan, next to two awards whose vests are still to
 * come. The sales draw on the plan's single lot, so their plan id, fund, lot date and money source
 * must equal those of the plan below, or they would take nothing from it.
 */
import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { Grant, Holdings } from '../holdings';
import type { Transaction } from '../transactions';
import { vestsEvery } from './vests';

const SALES = 1000;
/**
 * A thousand sales of 2 take 2000 of the 2400 shares in the lot and leave 400. More than 2400 in
 * all would leave no held lot.
 */
const SOLD_EACH = 2;

/** More than one a day, for two years. */
const sale = (index: number): Transaction => {
  // Sale 0 lies 3 days back. Sale 999 lies 732 days back, as 729.27 is rounded down to 729.
  const date = inDays(-3 - Math.floor((index * 730) / SALES));
  return {
    kind: 'SALE',
    key: String(70001 + index),
    reference: `SL-${5000 - index}`,
    fund: 'larkmoor',
    savingsPlanId: 91,
    date,
    state: 'COMPLETE',
    lots: [{ date: inMonths(-40), moneySource: 'Employee', quantity: SOLD_EACH }],
    order: {
      type: 'MARKET',
      fills: [{ time: `${date}T11:15:00`, quantity: SOLD_EACH, price: 80 - (index % 9) / 4 }],
    },
  };
};

/** How each vest is released can be chosen by itself. */
const award = (index: number, releaseMethods?: Grant['releaseMethods']): Grant => ({
  employeeGrantPK: String(17001 + index),
  name: `Annual Award ${index + 1}`,
  number: `RSU-61${index}`,
  date: inMonths(-6 * index - 2),
  fund: 'larkmoor',
  vests: vestsEvery(6, { first: inMonths(4 - index), count: 4, quantity: 40 }),
  releaseElection: 'TRANCHE',
  releaseMethods,
});

/**
 * The first award vests from 4 months ahead and the second from 3, each four times at six months'
 * distance.
 */
export const quinnsHoldings = (): Holdings => ({
  ...NOTHING,
  awardTypes: [
    {
      awardTypePK: '631',
      name: 'Restricted Share Units',
      unit: 'units',
      grants: [award(0), award(1, ['SELL_ALL', 'NO_TXS_WH'])],
    },
  ],
  plans: [
    {
      savingsPlanId: 91,
      type: 'US_423',
      level: 'SAVINGS_PLAN',
      name: 'Employee Stock Purchase Plan',
      funds: [
        {
          fund: 'larkmoor',
          lots: [{ date: inMonths(-40), quantity: 2400, moneySource: 'Employee' }],
        },
      ],
      enrollments: [],
    },
  ],
  transactions: Array.from({ length: SALES }, (_, index) => sale(index)),
});
