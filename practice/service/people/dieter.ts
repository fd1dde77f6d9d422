/*
 * Puts together one person's option grant, unit grant, share plan and a finished exercise. Small
 * builders make the parts, and dietersHoldings calls them afresh each time, so their dates move
 * together. The exercise points back to the option grant by its employeeGrantPK, which has to stay
 * the same in both places.
 */
import { inDays, inMonths } from '../dates';
import { NOTHING } from '../holdings';
import type { AwardType, Holdings, PurchasePlan } from '../holdings';
import { vestsEvery } from './vests';

/**
 * The end is given in days, not months, to keep it close: 61 days ahead, whatever the length of
 * the months. The exercise in dietersHoldings takes its 200 options from this grant, fewer than
 * the 220 given here as the vest quantity.
 */
const options = (): AwardType => ({
  awardTypePK: '621',
  name: 'Aktienoptionen',
  unit: 'Optionen',
  grants: [
    {
      employeeGrantPK: '14001',
      name: 'Optionsprogramm Führungskräfte',
      number: 'AO-118',
      date: inMonths(-46),
      fund: 'oberthal',
      price: 78.25,
      vests: vestsEvery(12, { first: inMonths(-34), count: 4, quantity: 220 }),
      endsOn: inDays(61),
    },
  ],
});

/** From the American parent company, so in US dollars. */
const groupUnits = (): AwardType => ({
  awardTypePK: '622',
  name: 'Aktienzusagen des Konzerns',
  unit: 'Einheiten',
  grants: [
    {
      employeeGrantPK: '14101',
      name: 'Konzernzusage',
      number: 'AZ-052',
      date: inMonths(-17),
      fund: 'larkmoor',
      vests: vestsEvery(12, { first: inMonths(-5), count: 3, quantity: 90 }),
      acceptance: 'PRINTED',
    },
  ],
});

/**
 * Lots bought on one date are split by moneySource, so date and source together tell them apart.
 * The newer pair is held until 24 months after purchase (-13 to 11), one part by unrestrictedOn
 * and the other by vestsOn; the older pair, at -25, is past that span and has neither. The second
 * offering starts when the first ends, and its window is open now. A contribution's value covers
 * the twelve months of its offering: 150 a month gives 1800, and 200 gives 2400.
 */
const sharePlan = (): PurchasePlan => ({
  savingsPlanId: 84,
  type: 'PTPM',
  level: 'OFFERING',
  name: 'Mitarbeiter-Aktienprogramm',
  terms: { cash: { minimum: 10, maximum: 5000 }, hasFractions: true },
  funds: [
    {
      fund: 'oberthal',
      lots: [
        { date: inMonths(-25), quantity: 32, moneySource: 'Eigenbeitrag' },
        { date: inMonths(-25), quantity: 8, moneySource: 'Zuschuss der Firma' },
        {
          date: inMonths(-13),
          quantity: 35.5,
          moneySource: 'Eigenbeitrag',
          unrestrictedOn: inMonths(11),
        },
        {
          date: inMonths(-13),
          quantity: 8.5,
          moneySource: 'Zuschuss der Firma',
          vestsOn: inMonths(11),
        },
      ],
    },
    {
      fund: 'euroCash',
      lots: [{ date: inMonths(-4), quantity: 412.36, moneySource: 'Dividenden' }],
    },
  ],
  enrollments: [
    {
      status: 'ENROLLED',
      offering: {
        subscriptionId: 504,
        start: inMonths(-6),
        end: inMonths(6),
        windowStart: inMonths(-7),
        windowEnd: inMonths(-6),
      },
      contribution: { type: 'CURRENCY', value: 1800, monthlyAmount: 150, since: inMonths(-6) },
    },
    {
      status: 'ENROLLED',
      offering: {
        subscriptionId: 505,
        start: inMonths(6),
        end: inMonths(18),
        windowStart: inDays(-5),
        windowEnd: inDays(33),
      },
      contribution: { type: 'CURRENCY', value: 2400, monthlyAmount: 200, since: inMonths(6) },
    },
  ],
});

/**
 * Everything exercised was sold, so the grant quantity, sold and the single fill all say 200 and
 * must change together. The fill time is built from the same day offset as date, and settlement
 * follows two days later.
 */
export const dietersHoldings = (): Holdings => ({
  ...NOTHING,
  summaryType: 'QUANTITY_VALUE',
  awardTypes: [options(), groupUnits()],
  plans: [sharePlan()],
  transactions: [
    {
      kind: 'EXERCISE',
      key: '88201',
      reference: 'AU-7713',
      fund: 'oberthal',
      date: inDays(-95),
      state: 'COMPLETE',
      settlesOn: inDays(-93),
      method: 'SELL_ALL',
      grants: [{ employeeGrantPK: '14001', quantity: 200 }],
      sold: 200,
      order: {
        type: 'MARKET',
        fills: [{ time: `${inDays(-95)}T09:04:11`, quantity: 200, price: 112.4 }],
      },
    },
  ],
});
