/*
 * Sets up savings contracts in many states, offers of new ones, a share plan, and the exercises
 * and refunds that go with the contracts. The contracts are made first and handed to transactions,
 * which finds them by name or status and copies their keys. Names and list positions therefore
 * carry meaning: a name links a contract to its exercise, and a position decides its keys.
 */
import { addMonths, inDays, inMonths, today } from '../dates';
import { NOTHING } from '../holdings';
import type { ContractOffer, Holdings, PurchasePlan, SavingsContract } from '../holdings';
import { savedAmount } from '../savings-contracts/savingsContractEvents';
import type { Transaction } from '../transactions';

/**
 * Name, status and start must be given for each contract; any other field may be given to replace
 * a default set in contracts.
 */
type Facts = Pick<SavingsContract, 'name' | 'status' | 'start'> & Partial<SavingsContract>;

/** One contract for each thing that the status of a contract can say. */
const contracts = (): readonly SavingsContract[] => {
  // Several entries share a status and differ in other ways. With a term of 36 months, a start at
  // -38 is past its end, while 1085 days is just short of it. The three CLOSED ones are told apart
  // by their exercises: one for 818 options, one for 400, and none for the lapsed one. In the
  // first contract the adjustments, the resubmitted savings and the charity refund cancel out in
  // pairs, and feederDepositDate has to match the date of the FEEDER_DEPOSIT event.
  const facts: readonly Facts[] = [
    {
      name: 'Sharesave, contributing',
      status: 'ACTIVE',
      start: inMonths(-14),
      otherEvents: [
        { eventType: 'ADJUSTMENT_POSITIVE', date: inDays(-130), cash: 12.5 },
        { eventType: 'ADJUSTMENT_NEGATIVE', date: inDays(-120), cash: -12.5 },
        { eventType: 'SAVINGS_RESUBMIT', date: inDays(-110), cash: 40 },
        {
          eventType: 'SAVINGS_REFUND_TO_CHARITY',
          date: inDays(-100),
          cash: -40,
          withdrawalFees: 1.5,
        },
        { eventType: 'FEEDER_DEPOSIT', date: inDays(-45), cash: 150 },
        { eventType: 'FEEDER_ADJUSTMENT_POSITIVE', date: inDays(-40), cash: 5 },
        { eventType: 'FEEDER_ADJUSTMENT_NEGATIVE', date: inDays(-39), cash: -5 },
        {
          eventType: 'CONTRIBUTION_WITH_MATCHED_DEPOSIT',
          date: inDays(-30),
          cash: 100,
          feederDepositDate: inDays(-45),
        },
      ],
    },
    {
      name: 'Sharesave, suspended',
      status: 'ACTIVE',
      start: inMonths(-20),
      isSuspended: true,
      missedMonths: 2,
    },
    { name: 'Sharesave, matured', status: 'ACTIVE', start: inMonths(-38) },
    { name: 'Sharesave, fully funded', status: 'FUNDED', start: inDays(-1085) },
    {
      name: 'Sharesave, exercise pending',
      status: 'FUNDED',
      start: inMonths(-39),
    },
    { name: 'Sharesave, migrating', status: 'MIGRATING', start: inMonths(-8) },
    {
      name: 'Sharesave, cancelled',
      status: 'CANCELLED',
      start: inMonths(-25),
      endedOn: inMonths(-4),
    },
    {
      name: 'Sharesave, exercised',
      status: 'CLOSED',
      start: inMonths(-44),
      endedOn: inMonths(-5),
    },
    { name: 'Sharesave, lapsed', status: 'CLOSED', start: inMonths(-50), endedOn: inMonths(-8) },
    {
      name: 'Sharesave, partly exercised',
      status: 'CLOSED',
      start: inMonths(-49),
      endedOn: inMonths(-7),
    },
    {
      name: 'Sharesave, savings returned',
      status: 'CLOSED_SAVINGS_RETURNED',
      start: inMonths(-47),
      endedOn: inMonths(-6),
    },
  ];
  // Keys come from the position, so the first contract gets 7001, 15001 and SS-4410, and an entry
  // put in the middle renumbers those after it. The facts are spread last so that they win over
  // the defaults.
  return facts.map((contract, index) => ({
    contractPK: String(7001 + index),
    employeeGrantPK: String(15001 + index),
    contractApplicationPK: String(7101 + index),
    number: `SS-${4410 + index}`,
    termInYears: 3,
    monthlyAmount: 100,
    optionPrice: 4.4,
    fund: 'tesselby',
    ...contract,
  }));
};

/**
 * Matching shares are half the partnership shares of the same date: 155 to 310, and 140 to 280.
 * The newer matching lot is free 36 months after its date (-31 to 5). With no enrollments, the
 * plan only holds shares.
 */
const incentivePlan = (): PurchasePlan => ({
  savingsPlanId: 85,
  type: 'UK_SIP',
  level: 'SAVINGS_PLAN',
  name: 'Share Incentive Plan',
  funds: [
    {
      fund: 'tesselby',
      lots: [
        { date: inMonths(-70), quantity: 310, moneySource: 'Partnership Shares' },
        { date: inMonths(-70), quantity: 155, moneySource: 'Matching Shares' },
        { date: inMonths(-31), quantity: 280, moneySource: 'Partnership Shares' },
        {
          date: inMonths(-31),
          quantity: 140,
          moneySource: 'Matching Shares',
          unrestrictedOn: inMonths(5),
        },
        { date: inMonths(-11), quantity: 22.4, moneySource: 'Dividend Shares' },
      ],
    },
  ],
  enrollments: [],
});

/** One not yet open, one to apply for, one with an application, and one that has closed. */
const contractOffers = (): readonly ContractOffer[] => {
  // The order matters, because the mapping below gives applications by position. Of the four
  // windows, the first is ahead, the next two are open and the last is over.
  const windows = [
    ['Sharesave, next year', inDays(60), inDays(75)],
    ['Sharesave, spring', inDays(-4), inDays(17)],
    ['Sharesave, applied', inDays(-6), inDays(12)],
    ['Sharesave, winter', inDays(-30), inDays(-9)],
  ] as const;
  // The first two offers get no application; the third gets 7503 and the fourth 7504. Each
  // contract starts one month after its own window closes, so moving a window moves the start too.
  return windows.map(([name, windowStart, windowEnd], index) => ({
    contractDefinitionPK: String(7301 + index),
    contractInvitationPK: String(7401 + index),
    name,
    windowStart,
    windowEnd,
    start: addMonths(windowEnd, 1),
    termsInYears: [3, 5],
    fund: 'tesselby',
    applications:
      index < 2
        ? []
        : [{ contractApplicationPK: String(7501 + index), termInYears: 3, monthlyAmount: 75 }],
  }));
};

/** Each contract's own exercise and refund. */
const transactions = (all: readonly SavingsContract[]): readonly Transaction[] => {
  // What the three exercises have in common: all shares are kept, so sold is 0. The const
  // assertion keeps kind and method as literal types, which lets the spread objects fit
  // Transaction.
  const exercise = { fund: 'tesselby', kind: 'EXERCISE', method: 'HOLD', sold: 0 } as const;
  // A name that matches no contract gives an empty list and no error, so a renamed contract must
  // be renamed in the calls below as well.
  const optionsOf = (name: string, quantity: number) =>
    all
      .filter(contract => contract.name === name)
      .map(({ employeeGrantPK }) => ({ employeeGrantPK, quantity }));
  // Saving 100 a month for 36 months gives 3600, which at 4.4 buys 818 whole options; the partial
  // exercise takes 400. The fixed keys end in the contractPK of their contract, as 897005 does for
  // 7005. Refunds are derived instead: the cancelled contract 7007 gives key 917007, dated when it
  // ended.
  return [
    {
      ...exercise,
      key: '897005',
      reference: 'SX-3301',
      date: inDays(-2),
      state: 'IN_PROGRESS',
      settlesOn: inDays(3),
      grants: optionsOf('Sharesave, exercise pending', 818),
      price: 6.52,
    },
    {
      ...exercise,
      key: '897008',
      reference: 'SX-2984',
      date: inMonths(-5),
      state: 'COMPLETE',
      grants: optionsOf('Sharesave, exercised', 818),
      price: 6.1,
    },
    {
      ...exercise,
      key: '897010',
      reference: 'SX-2610',
      date: inMonths(-9),
      state: 'COMPLETE',
      grants: optionsOf('Sharesave, partly exercised', 400),
      price: 5.94,
    },
    ...all
      .filter(({ status }) => status === 'CANCELLED' || status === 'CLOSED_SAVINGS_RETURNED')
      .map((contract): Transaction => ({
        kind: 'SAVINGS_REFUND',
        fund: 'poundCash',
        key: `91${contract.contractPK}`,
        reference: `SR-${contract.contractPK}`,
        date: contract.endedOn ?? today(),
        state: 'COMPLETE',
        contractPK: contract.contractPK,
        amount: savedAmount(contract).toNumber(),
      })),
  ];
};

export const emmasHoldings = (): Holdings => {
  // Built once and used twice, so the transactions refer to the very contracts that are returned.
  const savingsContracts = contracts();
  return {
    ...NOTHING,
    plans: [incentivePlan()],
    savingsContracts,
    contractOffers: contractOffers(),
    transactions: transactions(savingsContracts),
  };
};
