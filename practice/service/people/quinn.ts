import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { Holdings } from '../holdings';
import type { Transaction } from '../transactions';

const SALES = 1000;
const SOLD_EACH = 2;

/** More than one a day, for two years. */
const sale = (index: number): Transaction => {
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

export const quinnsHoldings = (): Holdings => ({
  ...NOTHING,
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
