/*
 * Builds holdings of one award and one plan in the same fund, marked as under currency control.
 * The three vests of 60 units lie 3, 15 and 27 months ahead, so none of the award is available
 * yet, while the lot of the plan has no restriction.
 */
import { inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { Holdings } from '../holdings';
import { vestsEvery } from './vests';

/**
 * The leaving facts stand beside awards and plans because they hold for the holdings as a whole.
 */
export const umasHoldings = (): Holdings => ({
  ...NOTHING,
  awardTypes: [
    {
      awardTypePK: '681',
      name: 'Restricted Share Units',
      unit: 'units',
      grants: [
        {
          employeeGrantPK: '19501',
          name: 'Annual Award',
          number: 'RSU-6301',
          date: inMonths(-9),
          fund: 'larkmoor',
          vests: vestsEvery(12, { first: inMonths(3), count: 3, quantity: 60 }),
          releaseElection: 'TRANCHE',
        },
      ],
    },
  ],
  plans: [
    {
      savingsPlanId: 121,
      type: 'NQ_OFRN',
      level: 'SAVINGS_PLAN',
      name: 'Global Share Plan',
      funds: [
        {
          fund: 'larkmoor',
          lots: [{ date: inMonths(-16), quantity: 45, moneySource: 'Employee' }],
        },
      ],
      enrollments: [],
    },
  ],
  leaving: { isUnderCurrencyControl: true },
});
