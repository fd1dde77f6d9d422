/*
 * Finds the starting holdings for an employee key. The table stores functions, not finished
 * objects, so the holdings of a named account are built at each lookup and the others are left
 * alone. Most entries are builders from neighbouring modules, while accounts with a single option
 * grant share oneGrant and differ in key, fund and summaryType. One of those also adds a pending
 * exercise, which must name the same employeeGrantPK as its grant.
 */
import { inDays, inMonths } from '../dates';
import type { FundName } from '../funds';
import { NOTHING } from '../holdings';
import type { Holdings } from '../holdings';
import { annasHoldings } from './anna';
import { carlasCranmereHoldings, carlasLarkmoorHoldings, carlasTesselbyHoldings } from './carla';
import { dietersHoldings } from './dieter';
import { emmasHoldings } from './emma';
import { jisoosHoldings } from './jisoo';
import { lucsHoldings } from './luc';
import { mirasHoldings } from './mira';
import { norasHoldings } from './nora';
import { paulsHoldings } from './paul';
import { quinnsHoldings } from './quinn';
import { ravisHoldings, theosHoldings } from './ravi';
import { sallysHoldings } from './sally';
import { umasHoldings } from './uma';
import { verasHoldings } from './vera';
import { vestsEvery } from './vests';

/**
 * The last digit of the grant key makes the award type key, so '16001' gives '651' and '16004'
 * gives '654'. Two grant keys with the same last digit would share an award type key. The grant's
 * number holds the whole key, as in OPT-16001.
 */
const oneGrant = (
  employeeGrantPK: string,
  fund: FundName,
  summaryType: Holdings['summaryType'],
): Holdings => ({
  ...NOTHING,
  summaryType,
  awardTypes: [
    {
      awardTypePK: `65${employeeGrantPK.slice(-1)}`,
      name: 'Stock Options',
      unit: 'options',
      grants: [
        {
          employeeGrantPK,
          name: 'Founders Options',
          number: `OPT-${employeeGrantPK}`,
          date: inMonths(-22),
          fund,
          price: 6.2,
          vests: vestsEvery(12, { first: inMonths(-10), count: 4, quantity: 250 }),
          endsOn: inMonths(98),
        },
      ],
    },
  ],
});

/** What each account holds to begin with; those that are not named hold nothing. */
const HOLDINGS: Readonly<Record<string, () => Holdings>> = {
  '1001': annasHoldings,
  '1003': carlasLarkmoorHoldings,
  '1004': carlasCranmereHoldings,
  '1005': carlasTesselbyHoldings,
  '1008': dietersHoldings,
  '1009': emmasHoldings,
  '1031': sallysHoldings,
  '1010': () => oneGrant('16001', 'quillfern', 'QUANTITY_ONLY'),
  '1011': () => oneGrant('16002', 'larkmoor', 'VALUE_QUANTITY'),
  '1012': () => ({
    ...oneGrant('16003', 'quillfern', 'VALUE_ONLY'),
    transactions: [
      {
        kind: 'EXERCISE',
        key: '88301',
        reference: 'EX-0031',
        fund: 'quillfern',
        date: inDays(-6),
        state: 'PENDING',
        method: 'SELL_ALL',
        grants: [{ employeeGrantPK: '16003', quantity: 50 }],
        sold: 50,
      },
    ],
  }),
  '1013': () => oneGrant('16004', 'larkmoor', 'VALUE_QUANTITY'),
  '1014': paulsHoldings,
  '1016': quinnsHoldings,
  '1017': lucsHoldings,
  '1021': norasHoldings,
  '1022': ravisHoldings,
  '1023': theosHoldings,
  '1041': verasHoldings,
  '1061': mirasHoldings,
  '1081': umasHoldings,
  '1095': jisoosHoldings,
};

/**
 * A key outside the table, such as '1002', has no function to call, so the optional call gives
 * undefined and NOTHING is returned. That is one shared object, unlike the new one built for a
 * named account.
 */
export const holdingsOf = (employeePK: string): Holdings => HOLDINGS[employeePK]?.() ?? NOTHING;
