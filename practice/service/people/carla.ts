/*
 * Builds three separate sets of holdings, which the table in holdingsOf.ts keeps under three
 * different account keys. Each function spreads NOTHING first and then sets its own sections, so a
 * section it leaves out stays as NOTHING has it. Dates are offsets worked out at the call, which
 * keeps past and future vests on their own side of today.
 */
import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { Holdings } from '../holdings';
import { vestsEvery } from './vests';

/**
 * The first vest comes twelve months after the grant (-30 to -18), and the options end 120 months
 * after it (-30 to 90). The contribution's since is the same offset as the only lot, five months
 * back.
 */
export const carlasLarkmoorHoldings = (): Holdings => ({
  ...NOTHING,
  awardTypes: [
    {
      awardTypePK: '611',
      name: 'Stock Options',
      unit: 'options',
      grants: [
        {
          employeeGrantPK: '13001',
          name: 'Engineering Options',
          number: 'OPT-3090',
          date: inMonths(-30),
          fund: 'larkmoor',
          price: 55,
          vests: vestsEvery(12, { first: inMonths(-18), count: 3, quantity: 400 }),
          endsOn: inMonths(90),
        },
      ],
    },
  ],
  plans: [
    {
      savingsPlanId: 83,
      type: 'US_423',
      level: 'SAVINGS_PLAN',
      name: 'Employee Stock Purchase Plan',
      funds: [
        {
          fund: 'larkmoor',
          lots: [{ date: inMonths(-5), quantity: 24.75, moneySource: 'Employee' }],
        },
      ],
      enrollments: [
        {
          status: 'ENROLLED',
          contribution: {
            type: 'CURRENCY',
            value: 250,
            monthlyAmount: 250,
            since: inMonths(-5),
          },
        },
      ],
    },
  ],
});

/**
 * The retention vests are written out because their spacing is uneven: 210 units are past and 420
 * are still to come, the nearest in 24 days. The bonus grant has a single future vest, so none of
 * its 96 units has vested. outOfBalance belongs to the award type, not to the grant.
 */
export const carlasCranmereHoldings = (): Holdings => ({
  ...NOTHING,
  summaryType: 'VALUE_ONLY',
  awardTypes: [
    {
      awardTypePK: '612',
      name: 'Restricted Share Units',
      unit: 'units',
      grants: [
        {
          employeeGrantPK: '13101',
          name: 'Retention Award',
          number: 'RSU-0450',
          date: inMonths(-14),
          fund: 'cranmere',
          vests: [
            { date: inMonths(-2), quantity: 210 },
            { date: inDays(24), quantity: 210 },
            { date: inMonths(12), quantity: 210 },
          ],
          releaseElection: 'TRANCHE',
        },
      ],
    },
    {
      awardTypePK: '613',
      name: 'Deferred Bonus Units',
      unit: 'units',
      outOfBalance: true,
      grants: [
        {
          employeeGrantPK: '13102',
          name: 'Deferred Bonus',
          number: 'DBU-0021',
          date: inMonths(-8),
          fund: 'cranmere',
          vests: [{ date: inDays(75), quantity: 96 }],
        },
      ],
    },
  ],
  retailAccounts: [
    {
      holdingsType: 'ZBWC',
      accountNumber: '905-11240',
      accountType: 'Individual',
      accountState: 'OPENED',
      category: 'Canadian Accounts',
      accountLabel: '',
      deposits: [{ date: inMonths(-7), fund: 'cranmere', quantity: 75 }],
    },
  ],
});

/**
 * Only a certificate is held here: 640 shares at 5.1 each, so 3264 paid in all.
 */
export const carlasTesselbyHoldings = (): Holdings => ({
  ...NOTHING,
  certificates: [
    {
      stockCertificatePK: '3301',
      number: 'TSB-00418',
      date: inMonths(-34),
      quantity: 640,
      fund: 'tesselby',
      designation: 'Ordinary Shares',
      pricePaid: 5.1,
      issueReason: 'Purchase',
    },
  ],
});
