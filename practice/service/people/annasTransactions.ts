/*
 * Lists the sample transactions that go with the holdings in anna.ts: exercises, releases, and
 * sales, transfers and cash taken from plans. The three builders spread shared fields into their
 * entries, and annasTransactions joins the results. Grants are named by key and plan lots by date
 * and money source, so these must match the holdings. Quantities have to fit as well, since
 * completed transactions together may not take more than a grant or lot contained.
 */
import { inDays, inMonths } from '../dates';
import type { Order, Transaction } from '../transactions';

/** At the market price, and filled at once. */
const filled = (date: string, quantity: number, price: number): Order => ({
  type: 'MARKET',
  fills: [{ time: `${date}T10:12:31`, quantity, price }],
});

/**
 * The key of grant RSU-3301. Another grant has the same name but the key 11102, and no transaction
 * here uses it.
 */
const ANNUAL_AWARD = '11101';
/**
 * The grant used most: exercises of 250, 50 and 800 are complete and 200 in progress, 1300 of its
 * 2300 options.
 */
const GROWTH = '11001';
/**
 * Used only by the two pending exercises, of 100 and 150 options.
 */
const LEADERSHIP = '11002';
/**
 * This grant has ended, so only completed exercises refer to it.
 */
const WELCOME = '11003';

/**
 * Must equal savingsPlanId of the purchase plan in the holdings.
 */
const PURCHASE_PLAN = 81;
/**
 * The plan that holds cash from dividends; its lots are amounts of money, not shares.
 */
const DIVIDENDS = 86;

/**
 * Says only where the cash goes. An exercise that also delivers shares spreads this and TO_FIRM
 * into one object.
 */
const TO_BANK = { cashDeliveryMethod: 'CASH_ACH' };
/**
 * Fills the same field as CERTIFICATE, so spreading both would keep only the later one.
 */
const TO_FIRM = { shareDeliveryMethod: 'SHARES_ZB_BROKERAGE_ACNT' };
const CERTIFICATE = { shareDeliveryMethod: 'SHARES_MAIL_TO_PARTICIPANT' };

/**
 * HTML with a link, so it has to be shown as markup. The exercises share it, and the release
 * election carries it too.
 */
const DISCLAIMER =
  '<p>Prices can change until your order is filled. <a href="https://example.com/prices">More about prices</a></p>';
/**
 * Carried by the two exercises that are on their way to being sold; 88108 has it a second time, as
 * directionForm2Html.
 */
const DIRECTION_FORM =
  '<h2>Direction to the agent</h2><p>I direct the agent to act as I have chosen. <a href="https://example.com/agent">About the agent</a></p>';

/**
 * Runs from newest to oldest and shows the states from PENDING to EXPIRED. A sale has an order
 * with its fills, while a completed HOLD sells nothing and gives a price instead. Cancelled and
 * expired exercises have no fills and use up no options.
 */
const exercises = (): readonly Transaction[] => {
  // The const assertion keeps kind as the literal EXERCISE; as a plain string it would not fit the
  // Transaction type after spreading.
  const common = { kind: 'EXERCISE', fund: 'larkmoor', disclaimerHtml: DISCLAIMER } as const;
  // Fills add up to the quantity sold once an order is done: 300 + 500 = 800 for 88107. In 88109
  // only 40 of 150 are filled, so it is still pending. In 88103, 50 + 20 options are exercised and
  // 44 shares sold, which leaves 26 and explains why both cash and shares are delivered. Keys
  // 88101 and 88102 are repeated as isotGroupPK on the certificates.
  return [
    {
      ...common,
      key: '88110',
      reference: 'EX-21010',
      delivery: TO_FIRM,
      date: inDays(0),
      time: '13:05:00',
      state: 'PENDING',
      method: 'HOLD',
      grants: [{ employeeGrantPK: LEADERSHIP, quantity: 100 }],
      sold: 0,
    },
    {
      ...common,
      key: '88109',
      reference: 'EX-21004',
      delivery: TO_BANK,
      directionFormHtml: DIRECTION_FORM,
      date: inDays(0),
      time: '12:40:00',
      state: 'PENDING',
      method: 'SELL_ALL',
      grants: [{ employeeGrantPK: LEADERSHIP, quantity: 150 }],
      sold: 150,
      order: {
        type: 'LIMIT',
        limitPrice: 84.5,
        goodTillDate: inDays(28),
        fills: [{ time: `${inDays(0)}T11:02:17`, quantity: 40, price: 84.55 }],
      },
    },
    {
      ...common,
      key: '88108',
      reference: 'EX-20988',
      delivery: TO_BANK,
      directionFormHtml: DIRECTION_FORM,
      rareDetails: { directionForm2Html: DIRECTION_FORM },
      date: inDays(-1),
      state: 'IN_PROGRESS',
      settlesOn: inDays(2),
      method: 'SELL_ALL',
      grants: [{ employeeGrantPK: GROWTH, quantity: 200 }],
      sold: 200,
      order: filled(inDays(-1), 200, 83.9),
    },
    {
      ...common,
      key: '88107',
      reference: 'EX-20417',
      delivery: TO_BANK,
      date: inDays(-74),
      state: 'COMPLETE',
      settlesOn: inDays(-72),
      method: 'SELL_ALL',
      grants: [{ employeeGrantPK: GROWTH, quantity: 800 }],
      sold: 800,
      order: {
        type: 'LIMIT_GOOD_TILL_CANCEL',
        limitPrice: 83,
        fills: [
          { time: `${inDays(-74)}T09:31:05`, quantity: 300, price: 83 },
          { time: `${inDays(-74)}T09:47:40`, quantity: 500, price: 83.2 },
        ],
      },
    },
    {
      ...common,
      key: '88106',
      reference: 'EX-20101',
      delivery: { ...TO_BANK, ...TO_FIRM },
      date: inDays(-130),
      state: 'CANCELLED',
      method: 'SELL_TO_COVER',
      grants: [{ employeeGrantPK: GROWTH, quantity: 400 }],
      sold: 281,
      order: { type: 'LIMIT', limitPrice: 95, goodTillDate: inDays(-102), fills: [] },
    },
    {
      ...common,
      key: '88105',
      reference: 'EX-19333',
      delivery: TO_BANK,
      date: inDays(-250),
      state: 'EXPIRED',
      method: 'SELL_ALL',
      grants: [{ employeeGrantPK: GROWTH, quantity: 300 }],
      sold: 300,
      order: { type: 'LIMIT_ONE_DAY', limitPrice: 99, goodTillDate: inDays(-250), fills: [] },
    },
    {
      ...common,
      key: '88103',
      reference: 'EX-18800',
      delivery: { ...TO_BANK, ...TO_FIRM },
      date: inDays(-300),
      state: 'COMPLETE',
      settlesOn: inDays(-298),
      method: 'SELL_TO_COVER',
      grants: [
        { employeeGrantPK: GROWTH, quantity: 50 },
        { employeeGrantPK: WELCOME, quantity: 20 },
      ],
      sold: 44,
      order: filled(inDays(-300), 44, 80.25),
    },
    {
      ...common,
      key: '88102',
      reference: 'EX-17020',
      delivery: CERTIFICATE,
      rareDetails: {
        usIso: true,
        disqualifyingDispositions: [
          {
            dispositionTypeDescription: 'Sale',
            dispositionDate: inMonths(-12),
            dispositionPrice: { amount: '78.15', currency: 'USD' },
            dispositionQuantity: '40',
          },
        ],
      },
      date: inMonths(-20),
      state: 'COMPLETE',
      method: 'HOLD',
      grants: [{ employeeGrantPK: WELCOME, quantity: 180 }],
      sold: 0,
      price: 76.82,
    },
    {
      ...common,
      key: '88101',
      reference: 'EX-12264',
      delivery: CERTIFICATE,
      rareDetails: { historical: true, usIso: true, locationAtTimeOfTransaction: 'Maine' },
      date: inMonths(-40),
      state: 'COMPLETE',
      method: 'HOLD',
      grants: [{ employeeGrantPK: GROWTH, quantity: 250 }],
      sold: 0,
      price: 61.4,
    },
  ];
};

/**
 * Follows the first share unit grant through its vests: a release under way, a finished one, a
 * dividend paid in cash, and a choice made for a vest still to come.
 */
const releases = (): readonly Transaction[] => {
  // Holds the fund alone, because kind differs between entries. The dividend payment leaves it
  // out, as it is paid in dollarCash.
  const common = { fund: 'larkmoor' } as const;
  // Release 87102 covers two vests of 120 + 2.5 units, so 245; 73 are withheld and 172 remain. The
  // election 86102 concerns a single vest of 122.5 and names the day it releases, two months
  // ahead, which is the date of the grant's next vest.
  return [
    {
      ...common,
      kind: 'RELEASE',
      key: '87103',
      reference: 'RL-5530',
      delivery: TO_FIRM,
      date: inDays(0),
      state: 'PENDING',
      settlesOn: inDays(2),
      method: 'SELL_FOR_TXS',
      grants: [{ employeeGrantPK: ANNUAL_AWARD, quantity: 60 }],
      sold: 18,
    },
    {
      ...common,
      kind: 'RELEASE',
      key: '87102',
      reference: 'RL-5102',
      delivery: TO_FIRM,
      date: inMonths(-10),
      state: 'COMPLETE',
      settlesOn: inMonths(-10),
      method: 'WH_FOR_TXS_KEEP_BLNC_PAY_FEES_SPRT',
      grants: [{ employeeGrantPK: ANNUAL_AWARD, quantity: 245 }],
      sold: 0,
      withheld: 73,
      price: 79.05,
    },
    {
      kind: 'DIVIDEND_PAYMENT',
      key: '87104',
      reference: 'DR-0290',
      fund: 'dollarCash',
      date: inMonths(-5),
      state: 'COMPLETE',
      employeeGrantPK: ANNUAL_AWARD,
      amount: 75.95,
      rareDetails: { companyExecDeliveryInstructions: { deliveryMethodLabel: 'With your salary' } },
    },
    {
      ...common,
      kind: 'RELEASE_ELECTION',
      key: '86102',
      reference: 'RE-0712',
      delivery: TO_FIRM,
      disclaimerHtml: DISCLAIMER,
      date: inDays(-20),
      state: 'PENDING',
      method: 'SELL_FOR_TXS',
      grants: [{ employeeGrantPK: ANNUAL_AWARD, quantity: 122.5 }],
      releasesOn: inMonths(2),
    },
  ];
};

/**
 * Covers what leaves the two plans that hold something. Entries are grouped by kind, so dates
 * start afresh with the transfers and again with the cash withdrawals.
 */
const withdrawals = (): readonly Transaction[] => {
  // Fits the purchase plan only. Cash withdrawals do not spread it, because both their fund and
  // their plan differ.
  const common = { fund: 'larkmoor', savingsPlanId: PURCHASE_PLAN } as const;
  // Points at a lot by its purchase date, so the date has to equal that of a lot in the holdings.
  // The source is fixed to Employee: the company match of three months ago cannot be named this
  // way, and dividend lots are written out in full.
  const from = (date: string, quantity: number) => ({ date, quantity, moneySource: 'Employee' });
  // Completed entries use up whole lots: that of 33 months ago gives 12.5 + 6.2 + 3.8 + 20 + 20 =
  // 62.5, and that of 39 months ago 40 + 15.5 = 55.5. Cancelled and expired sales must not be
  // counted: for the lot of 27 months ago they would bring the total to 121.25, though it held
  // 61.25. Sale 85109 keeps its present limit of 88 beside the requested change to 86.5, which is
  // still pending.
  return [
    {
      ...common,
      kind: 'SALE',
      key: '85109',
      reference: 'SL-9920',
      delivery: TO_BANK,
      date: inDays(0),
      time: '11:20:00',
      state: 'PENDING',
      lots: [from(inMonths(-27), 20)],
      order: {
        type: 'LIMIT_GOOD_TILL_CANCEL',
        limitPrice: 88,
        fills: [],
        change: {
          type: 'CHANGE_ORDER',
          status: 'PENDING',
          quantity: 20,
          order: { type: 'LIMIT', limitPrice: 86.5, goodTillDate: inDays(20) },
        },
      },
    },
    {
      ...common,
      kind: 'SALE',
      key: '85108',
      reference: 'SL-9907',
      delivery: TO_BANK,
      date: inDays(-1),
      state: 'IN_PROGRESS',
      settlesOn: inDays(1),
      lots: [from(inMonths(-27), 10)],
      order: filled(inDays(-1), 10, 83.85),
    },
    {
      ...common,
      kind: 'SALE',
      key: '85107',
      reference: 'SL-9411',
      delivery: TO_BANK,
      date: inDays(-100),
      state: 'COMPLETE',
      settlesOn: inDays(-98),
      lots: [from(inMonths(-39), 40), from(inMonths(-33), 12.5)],
      order: filled(inDays(-100), 52.5, 80.4),
    },
    {
      ...common,
      kind: 'SALE',
      key: '84104',
      reference: 'SL-9395',
      delivery: TO_BANK,
      date: inDays(-105),
      state: 'COMPLETE',
      settlesOn: inDays(-101),
      percent: 10,
      lots: [from(inMonths(-33), 6.2)],
      price: 80.1,
      rareDetails: { subTypeDescription: 'Sale in one batch with other participants' },
    },
    {
      ...common,
      kind: 'SALE',
      key: '85104',
      reference: 'SL-8102',
      date: inMonths(-19),
      state: 'COMPLETE',
      byOutsideBroker: true,
      lots: [from(inMonths(-33), 3.8)],
      order: filled(inMonths(-19), 3.8, 75.5),
    },
    {
      ...common,
      kind: 'SALE',
      key: '85106',
      reference: 'SL-9388',
      delivery: TO_BANK,
      date: inDays(-110),
      state: 'CANCELLED',
      lots: [from(inMonths(-27), 30)],
      order: { type: 'LIMIT', limitPrice: 90, goodTillDate: inDays(-90), fills: [] },
    },
    {
      ...common,
      kind: 'SALE',
      key: '85105',
      reference: 'SL-9200',
      delivery: TO_BANK,
      date: inDays(-190),
      state: 'EXPIRED',
      lots: [from(inMonths(-27), 61.25)],
      order: { type: 'LIMIT_ONE_DAY', limitPrice: 91.5, goodTillDate: inDays(-190), fills: [] },
    },
    {
      ...common,
      kind: 'TRANSFER',
      key: '84103',
      reference: 'TR-3310',
      delivery: { shareDeliveryMethod: 'SHARES_BBS_TO_BROKER' },
      date: inDays(-3),
      state: 'PENDING',
      lots: [from(inMonths(-21), 15)],
    },
    {
      ...common,
      kind: 'TRANSFER',
      key: '84102',
      reference: 'TR-3055',
      delivery: TO_FIRM,
      date: inMonths(-16),
      state: 'COMPLETE',
      lots: [from(inMonths(-39), 15.5), from(inMonths(-33), 20)],
    },
    {
      ...common,
      kind: 'TRANSFER',
      key: '84101',
      reference: 'TR-2871',
      date: inMonths(-23),
      state: 'COMPLETE',
      lots: [from(inMonths(-33), 20)],
      toPlan: 'Partner Share Plan',
    },
    {
      ...common,
      kind: 'OFFERING_RELEASE',
      key: '87101',
      reference: 'OR-1180',
      delivery: TO_FIRM,
      toPlan: 'Partner Share Plan',
      date: inMonths(-13),
      state: 'COMPLETE',
      lots: [from(inMonths(-45), 58)],
      sold: 18,
      order: filled(inMonths(-13), 18, 77.2),
    },
    {
      kind: 'CASH_WITHDRAWAL',
      key: '83103',
      reference: 'CW-0333',
      delivery: { cashDeliveryMethod: 'CASH_MAIL_TO_PARTICIPANT' },
      fund: 'dollarCash',
      savingsPlanId: DIVIDENDS,
      date: inDays(-2),
      state: 'IN_PROGRESS',
      settlesOn: inDays(3),
      lots: [{ date: inMonths(-3), moneySource: 'Dividends', quantity: 26.4 }],
    },
    {
      kind: 'CASH_WITHDRAWAL',
      key: '83102',
      reference: 'CW-0210',
      delivery: TO_BANK,
      fund: 'dollarCash',
      savingsPlanId: DIVIDENDS,
      date: inMonths(-7),
      state: 'COMPLETE',
      lots: [{ date: inMonths(-9), moneySource: 'Dividends', quantity: 150 }],
    },
  ];
};

/**
 * Joined group by group and not sorted by date across the groups, so a reader that needs order in
 * time has to sort.
 */
export const annasTransactions = (): readonly Transaction[] => [
  ...exercises(),
  ...releases(),
  ...withdrawals(),
];
