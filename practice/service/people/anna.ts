/*
 * Builds the sample holdings of one participant, with dates counted from today so that grants,
 * lots and windows stay at the same stage whenever the service runs. annasHoldings gathers what
 * the builders return, and they are functions so that the dates are worked out at each call. Grant
 * keys, plan ids, lot dates and certificate references are repeated in annasTransactions, so a
 * change here usually needs one there.
 */
import { inDays, inMonths } from '../dates';
import type { AwardType, Certificate, Holdings, PurchasePlan, RetailAccount } from '../holdings';
import { annasTransactions } from './annasTransactions';
import { vestsEvery } from './vests';

/**
 * Three stages of an option. The first grant has 800 + 3 × 500 = 2300 options and ends in 45 days,
 * inside the 90 days at which the home tasks warn. The second ends in 94 months, far outside them.
 * The third had 300, of which completed exercises took 20 + 180, and ended three months ago with
 * the rest unused.
 */
const options = (): AwardType => ({
  awardTypePK: '601',
  name: 'Stock Options',
  unit: 'options',
  grants: [
    {
      employeeGrantPK: '11001',
      name: 'Growth Options',
      number: 'OPT-1043',
      date: inMonths(-83),
      fund: 'larkmoor',
      price: 41.5,
      vests: [
        { date: inMonths(-71), quantity: 800 },
        ...vestsEvery(12, { first: inMonths(-59), count: 3, quantity: 500 }),
      ],
      endsOn: inDays(45),
    },
    {
      employeeGrantPK: '11002',
      name: 'Leadership Options',
      number: 'OPT-2210',
      date: inMonths(-26),
      fund: 'larkmoor',
      price: 62.8,
      vests: vestsEvery(12, { first: inMonths(-14), count: 4, quantity: 350 }),
      endsOn: inMonths(94),
    },
    {
      employeeGrantPK: '11003',
      name: 'Welcome Options',
      number: 'OPT-0377',
      date: inMonths(-123),
      fund: 'larkmoor',
      price: 22.15,
      vests: vestsEvery(12, { first: inMonths(-111), count: 3, quantity: 100 }),
      endsOn: inMonths(-3),
    },
  ],
  footnote:
    'Options marked &#8220;Growth&#8221; cannot be exercised in the last week of a quarter.',
});

/**
 * The first grant has releaseElection GRANT, so the home tasks offer one election for its next
 * vest. A vest there is 120 units plus 2.5 dividend units, which is why the transactions speak of
 * 122.5 and, for two vests, 245. The second grant carries acceptance and so gives a task to accept
 * it; the two share a name and differ by key and number.
 */
const shareUnits = (): AwardType => ({
  awardTypePK: '602',
  name: 'Restricted Share Units',
  unit: 'units',
  dividendUnitName: 'dividend units',
  grants: [
    {
      employeeGrantPK: '11101',
      name: 'Annual Award',
      number: 'RSU-3301',
      date: inMonths(-28),
      fund: 'larkmoor',
      priceAtGrant: 71.3,
      vests: vestsEvery(6, {
        first: inMonths(-16),
        count: 6,
        quantity: 120,
        dividendUnits: 2.5,
      }),
      releaseElection: 'GRANT',
    },
    {
      employeeGrantPK: '11102',
      name: 'Annual Award',
      number: 'RSU-4120',
      date: inDays(-12),
      fund: 'larkmoor',
      vests: vestsEvery(12, { first: inMonths(11), count: 3, quantity: 150 }),
      acceptance: 'ONLINE',
    },
  ],
});

/**
 * Both vests fall on one day, 36 months after the grant: 200 units, and 100 more marked potential,
 * kept apart so that they can be told from the rest. Without price, acceptance or releaseElection
 * the grant yields no expiry, acceptance or release task.
 */
const performanceUnits = (): AwardType => ({
  awardTypePK: '603',
  name: 'Performance Share Units',
  unit: 'units',
  grants: [
    {
      employeeGrantPK: '11201',
      name: 'Three-Year Goals',
      number: 'PSU-0812',
      date: inMonths(-19),
      fund: 'larkmoor',
      vests: [
        { date: inMonths(17), quantity: 200 },
        { date: inMonths(17), quantity: 100, potential: true },
      ],
    },
  ],
});

/**
 * Lots hold what was bought, not what is left: the lot of 33 months ago still says 62.5 although
 * the transactions took it all. Transactions name a lot by date and money source, so the two lots
 * of three months ago differ only by source there. The latest two employee lots are restricted
 * until a year after purchase, and the company match vests after two.
 */
const purchasePlan = (): PurchasePlan => ({
  savingsPlanId: 81,
  type: 'US_423',
  level: 'OFFERING',
  name: 'Employee Stock Purchase Plan',
  terms: {
    cash: { minimum: 20, maximum: 1200 },
    percent: { minimum: 1, maximum: 15 },
    hasFractions: true,
    cashActions: ['PURCHASE', 'REFUND'],
  },
  funds: [
    {
      fund: 'larkmoor',
      lots: [
        { date: inMonths(-57), quantity: 70, moneySource: 'Employee' },
        { date: inMonths(-51), quantity: 50, moneySource: 'Employee' },
        { date: inMonths(-45), quantity: 58, moneySource: 'Employee' },
        { date: inMonths(-39), quantity: 55.5, moneySource: 'Employee' },
        { date: inMonths(-33), quantity: 62.5, moneySource: 'Employee' },
        { date: inMonths(-27), quantity: 61.25, moneySource: 'Employee' },
        { date: inMonths(-21), quantity: 58.5, moneySource: 'Employee' },
        { date: inMonths(-15), quantity: 63.75, moneySource: 'Employee' },
        { date: inMonths(-9), quantity: 60, moneySource: 'Employee', unrestrictedOn: inMonths(3) },
        {
          date: inMonths(-3),
          quantity: 57.5,
          moneySource: 'Employee',
          unrestrictedOn: inMonths(9),
        },
        { date: inMonths(-3), quantity: 10, moneySource: 'Company match', vestsOn: inMonths(21) },
      ],
    },
  ],
  enrollments: [
    {
      status: 'ENROLLED',
      offering: {
        subscriptionId: 501,
        start: inMonths(-3),
        end: inMonths(3),
        windowStart: inMonths(-4),
        windowEnd: inDays(20),
      },
      contribution: { type: 'PERCENT', value: 8, monthlyAmount: 640, since: inMonths(-3) },
    },
  ],
});

/**
 * Not joined yet, hence no funds and no contribution. The window opened 10 days ago and closes in
 * 25, before the offering starts in 40. Transactions refer to this plan by its name, so a new name
 * must be put there too.
 */
const newPlan = (): PurchasePlan => ({
  savingsPlanId: 82,
  type: 'PTPM',
  level: 'OFFERING',
  name: 'Partner Share Plan',
  terms: {
    cash: { minimum: 120, maximum: 6000 },
    isEvergreen: true,
    reading: ['MESSAGES', 'TERMS'],
  },
  funds: [],
  enrollments: [
    {
      status: 'ELIGIBLE',
      offering: {
        subscriptionId: 502,
        start: inDays(40),
        end: inMonths(13),
        windowStart: inDays(-10),
        windowEnd: inDays(25),
      },
    },
  ],
});

/** Dividends, in cash. */
const dividendAccount = (): PurchasePlan => ({
  savingsPlanId: 86,
  type: 'NQ_OFRN',
  level: 'SAVINGS_PLAN',
  name: 'Dividend Account',
  funds: [
    {
      fund: 'dollarCash',
      lots: [
        { date: inMonths(-9), quantity: 150, moneySource: 'Dividends' },
        { date: inMonths(-3), quantity: 126.4, moneySource: 'Dividends' },
      ],
    },
  ],
  enrollments: [],
});

/**
 * The first two came from exercises and repeat their reference, date and quantity; isotGroupPK
 * holds the key of that transaction, so 88102 leads to the exercise of 180 options 20 months ago.
 * The second converts to another class. The third was bought, has no such link, and is cancelled
 * but still listed.
 */
const certificates = (): readonly Certificate[] => [
  {
    stockCertificatePK: '3101',
    number: 'LRK-000871',
    date: inMonths(-40),
    quantity: 250,
    fund: 'larkmoor',
    designation: 'Common Shares',
    pricePaid: 38.4,
    issueReason: 'Exercise',
    reference: 'EX-12264',
    isotGroupPK: '88101',
    legends: [
      {
        displayName: 'Transfer restriction',
        legendText: 'These shares may be transferred only with the consent of the company.',
      },
    ],
  },
  {
    stockCertificatePK: '3102',
    number: 'LRK-001204',
    date: inMonths(-20),
    quantity: 180,
    fund: 'larkmoor',
    designation: 'Class B Shares',
    convertsTo: 'Common Shares',
    pricePaid: 22.15,
    issueReason: 'Exercise',
    reference: 'EX-17020',
    isotGroupPK: '88102',
  },
  {
    stockCertificatePK: '3103',
    number: 'LRK-000112',
    date: inMonths(-66),
    quantity: 90,
    fund: 'larkmoor',
    designation: 'Common Shares',
    pricePaid: 31,
    issueReason: 'Purchase',
    cancelled: { date: inMonths(-22), reason: 'Transferred to a broker' },
  },
];

/**
 * Covers the variations a reader has to cope with: no deposits, an empty label, an empty category,
 * three account states, and one account with shares of two funds.
 */
const retailAccounts = (): readonly RetailAccount[] => [
  {
    holdingsType: 'ZBPW',
    accountNumber: '440-18821',
    accountType: 'Individual',
    accountState: 'OPENED',
    category: 'Investment Accounts',
    accountLabel: '',
    deposits: [],
  },
  {
    holdingsType: 'VENTREL',
    accountNumber: '771-40093',
    accountType: 'Brokerage',
    accountState: 'OPENED',
    category: 'Brokerage',
    accountLabel: 'Rainy day',
    deposits: [
      { date: inMonths(-16), fund: 'larkmoor', quantity: 45.5 },
      { date: inMonths(-2), fund: 'tesselby', quantity: 300 },
    ],
  },
  {
    holdingsType: 'ZBPW',
    accountNumber: '440-20077',
    accountType: 'Joint',
    accountState: 'FLAGGED',
    category: '',
    accountLabel: '',
    deposits: [{ date: inMonths(-9), fund: 'larkmoor', quantity: 30 }],
  },
  {
    holdingsType: 'ZBPW',
    accountNumber: '440-20950',
    accountType: 'Retirement',
    accountState: 'PENDING',
    category: 'Retirement Accounts',
    accountLabel: '',
    deposits: [],
  },
];

/**
 * Kinds that this participant does not hold are given as empty lists, so readers can loop over
 * them without a check. The order of award types and plans matters, as tasksOf keeps it.
 */
export const annasHoldings = (): Holdings => ({
  summaryType: 'VALUE_QUANTITY',
  awardTypes: [options(), shareUnits(), performanceUnits()],
  plans: [purchasePlan(), newPlan(), dividendAccount()],
  certificates: certificates(),
  savingsContracts: [],
  contractOffers: [],
  retailAccounts: retailAccounts(),
  transactions: annasTransactions(),
});
