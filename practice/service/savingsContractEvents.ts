/*
 * Works out the events of a savings contract from its terms, status, optional exercise and
 * recorded other events. Due months are split into paid and missed ones, and the paid count gives
 * the saved amount, on which both interest and refunds rest. The final list joins these groups in
 * a fixed order without sorting by date.
 */
import Big from 'big.js';
import { addMonths, today } from './dates';
import type { SavingsContract } from './holdings';
import { expiryDate, hasMatured, maturityDate, optionsGranted } from './savingsContracts';

/**
 * Only the type and date are present on every event. Negative cash marks a refund or the price
 * paid in an exercise, and negative options mark those used up.
 */
export type ContractEvent = {
  readonly eventType: string;
  readonly date: string;
  readonly cash?: Big;
  readonly options?: number;
  readonly withdrawalFees?: number;
  readonly feederDepositDate?: string;
  /** The shares that an exercise brought. */
  readonly shares?: number;
  readonly isotGroupPK?: string;
  readonly spfWithdrawalPK?: string;
};

/** The months in which a contribution was due, oldest first; the latest ones may be missed. */
const dueDates = (contract: SavingsContract): readonly string[] => {
  // Without an end date the contract is counted up to today, so the result grows as months pass.
  // Dates are compared as text and must therefore be written year first, with leading zeros.
  const last = contract.endedOn ?? today();
  return Array.from({ length: contract.termInYears * 12 }, (_, month) =>
    addMonths(contract.start, month),
  ).filter(date => date <= last);
};

const paidDates = (contract: SavingsContract): readonly string[] => {
  const due = dueDates(contract);
  // The record holds only how many months were missed, not which, so the latest due ones are
  // taken: 14 due and 3 missed leaves the first 11 paid.
  return due.slice(0, due.length - (contract.missedMonths ?? 0));
};

/**
 * For 11 paid months at 150 this gives 1650, including months that were paid from a matched
 * deposit.
 */
const savedAmount = (contract: SavingsContract): Big =>
  Big(contract.monthlyAmount).times(paidDates(contract).length);

const FROM_DEPOSIT = 'CONTRIBUTION_WITH_MATCHED_DEPOSIT';

/**
 * Keeps the year and month of a date, so 2024-03-15 becomes 2024-03.
 */
const monthOf = (date: string): string => date.slice(0, 7);

const contributions = (contract: SavingsContract): readonly ContractEvent[] => {
  const paid = paidDates(contract);
  const monthsPaidFromDeposits = contract.otherEvents
    ?.filter(({ eventType }) => eventType === FROM_DEPOSIT)
    .map(({ date }) => monthOf(date));
  // The index decides between paid and missed, which works because paidDates is the front part of
  // this same list. The filter must come after that, or the positions would shift. It removes
  // months that otherEvents already covers.
  return dueDates(contract)
    .map((date, index) =>
      index < paid.length
        ? { eventType: 'CONTRIBUTION', date, cash: Big(contract.monthlyAmount) }
        : { eventType: 'MISSED_CONTRIBUTION', date },
    )
    .filter(({ date }) => !monthsPaidFromDeposits?.includes(monthOf(date)));
};

/** How the contract ended before its time, or how its options did. */
const ending = (contract: SavingsContract): readonly ContractEvent[] => {
  // A contract without an exercise counts as 0 exercised, and the closing event then covers the
  // whole grant.
  const exercised = contract.exercise?.quantity ?? 0;
  const options = optionsGranted(contract) - exercised;
  const date = contract.endedOn;
  // Returns the whole saving as negative cash, such as -1650 for 1650 saved. The date is added in
  // the branches below, where it is known to be set.
  const refund = {
    eventType: 'SAVINGS_REFUND',
    cash: savedAmount(contract).neg(),
    spfWithdrawalPK: `91${contract.contractPK}`,
  };
  // Cancelled and returned contracts give two events on the same day, or none without an end date.
  // The other statuses give at most an expiry, on the end date or else on the expiry date, and no
  // refund.
  switch (contract.status) {
    case 'CANCELLED':
      return date
        ? [
            { eventType: 'CONTRACT_CANCEL', date, options },
            { ...refund, date },
          ]
        : [];
    case 'CLOSED_SAVINGS_RETURNED':
      return date
        ? [
            { eventType: 'GRANT_CANCEL', date, options },
            { ...refund, date },
          ]
        : [];
    case 'CLOSED':
    case 'ACTIVE':
    case 'FUNDED':
    case 'MIGRATING':
      return options > 0
        ? [{ eventType: 'EXPIRY', date: date ?? expiryDate(contract), options }]
        : [];
  }
};

export const contractEvents = (contract: SavingsContract): readonly ContractEvent[] => {
  const { start, exercise, optionPrice } = contract;
  const matures = maturityDate(contract);
  // An exercise of 100 options at 2.50 becomes options of -100, cash of -250 and 100 shares.
  // Interest is 1.2 percent of the saving, so 3600 saved brings 43.2. Cash in otherEvents is
  // turned into a Big, so that later sums can treat it like the rest.
  const events: readonly ContractEvent[] = [
    { eventType: 'CONTRACT_START', date: start },
    { eventType: 'GRANT', date: start, options: optionsGranted(contract) },
    ...contributions(contract),
    ...(hasMatured(contract) || !contract.endedOn ? [{ eventType: 'VEST', date: matures }] : []),
    ...(hasMatured(contract)
      ? [{ eventType: 'INTEREST', date: matures, cash: savedAmount(contract).times('0.012') }]
      : []),
    ...(exercise
      ? [
          {
            eventType: 'EXERCISE',
            date: exercise.date,
            options: -exercise.quantity,
            cash: Big(optionPrice).times(exercise.quantity).neg(),
            shares: exercise.quantity,
            isotGroupPK: `89${contract.contractPK}`,
          },
        ]
      : []),
    ...ending(contract),
    ...(contract.otherEvents ?? []).map(({ cash, ...event }) => ({ ...event, cash: Big(cash) })),
  ];
  return events;
};
