/*
 * Derives the history of a savings contract, past and still expected, from its terms, status and
 * movements. The due months are worked out first, then split into paid and missed ones, and the
 * saved amount and interest follow from the paid count. The list is put together group by group
 * and is not sorted by date. Most of it is computed afresh on each call, so a change to the
 * contract shows in the next list.
 */
import Big from 'big.js';
import type { CurrentContract } from '../portfolio/currentContracts';
import { addMonths, today } from '../dates';
import type { SavingsContract } from '../holdings';
import { expiryDate, hasMatured, maturityDate, optionsGranted } from './savingsContracts';
import { isPriced, quantityOfAll } from '../transactions';

/**
 * Cash and options carry a sign: an exercise has both negative, and a refund has negative cash.
 * Fields that do not apply to an event are left out.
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
  // An ended contract stops falling due at its end date, an open one today. The filter below
  // compares dates as strings, which needs a year-first format of fixed width.
  const last = contract.endedOn ?? today();
  // A term of 3 years gives 36 candidates, the first on the start date itself and the last 35
  // months later.
  return Array.from({ length: contract.termInYears * 12 }, (_, month) =>
    addMonths(contract.start, month),
  ).filter(date => date <= last);
};

const paidDates = (contract: SavingsContract): readonly string[] => {
  const due = dueDates(contract);
  // Missed months are taken from the end: with 10 due and 2 missed, the first 8 count as paid.
  return due.slice(0, due.length - (contract.missedMonths ?? 0));
};

/**
 * Months paid from a matched deposit count here too, because the paid dates are worked out without
 * looking at otherEvents.
 */
export const savedAmount = (contract: SavingsContract): Big =>
  Big(contract.monthlyAmount).times(paidDates(contract).length);

/** A contract pays interest once it has matured. */
export const interestOn = (contract: SavingsContract): Big =>
  hasMatured(contract) ? savedAmount(contract).times('0.012').round(2) : Big(0);

const FROM_DEPOSIT = 'CONTRIBUTION_WITH_MATCHED_DEPOSIT';

const monthOf = (date: string): string => date.slice(0, 7);

const contributions = (contract: SavingsContract): readonly ContractEvent[] => {
  const paid = paidDates(contract);
  // Stays undefined when the contract has no other events, and the filter below then keeps all
  // months.
  const monthsPaidFromDeposits = contract.otherEvents
    ?.filter(({ eventType }) => eventType === FROM_DEPOSIT)
    .map(({ date }) => monthOf(date));
  // A month paid from a deposit is dropped here because contractEvents adds its own event from
  // otherEvents; otherwise the month would appear twice. Months are compared rather than days, so
  // the two dates may differ within the month.
  return dueDates(contract)
    .map((date, index) =>
      index < paid.length
        ? { eventType: 'CONTRIBUTION', date, cash: Big(contract.monthlyAmount) }
        : { eventType: 'MISSED_CONTRIBUTION', date },
    )
    .filter(({ date }) => !monthsPaidFromDeposits?.includes(monthOf(date)));
};

/** How the contract ended before its time, or how its options did. */
const ending = (contract: CurrentContract): readonly ContractEvent[] => {
  const exercised = quantityOfAll(contract.grant.movements).toNumber();
  // With 1000 options granted and 400 in the movements, the closing event covers 600.
  const options = optionsGranted(contract) - exercised;
  const date = contract.endedOn;
  // There is no default, so under strict null checks a new status will not compile until it gets a
  // case here.
  switch (contract.status) {
    case 'CANCELLED':
      return date ? [{ eventType: 'CONTRACT_CANCEL', date, options }] : [];
    case 'CLOSED_SAVINGS_RETURNED':
      return date ? [{ eventType: 'GRANT_CANCEL', date, options }] : [];
    case 'CLOSED':
    case 'ACTIVE':
    case 'FUNDED':
    case 'MIGRATING':
      // An open contract gets its expiry in advance, dated by expiryDate. Nothing is listed once
      // no options are left.
      return options > 0
        ? [{ eventType: 'EXPIRY', date: date ?? expiryDate(contract), options }]
        : [];
  }
};

export const contractEvents = (contract: CurrentContract): readonly ContractEvent[] => {
  const { start, grant, refunds, optionPrice } = contract;
  const matures = maturityDate(contract);
  // VEST is left out only where the contract ended before maturity; an open contract shows it
  // ahead of time. Exercising 100 options at 2.50 with 40 shares sold gives options of -100, cash
  // of -250 and 60 shares.
  const events: readonly ContractEvent[] = [
    { eventType: 'CONTRACT_START', date: start },
    { eventType: 'GRANT', date: start, options: optionsGranted(contract) },
    ...contributions(contract),
    ...(hasMatured(contract) || !contract.endedOn ? [{ eventType: 'VEST', date: matures }] : []),
    ...(hasMatured(contract)
      ? [{ eventType: 'INTEREST', date: matures, cash: interestOn(contract) }]
      : []),
    ...grant.movements
      .filter(({ transaction }) => isPriced(transaction))
      .map(({ transaction, quantity }) => ({
        eventType: 'EXERCISE',
        date: transaction.date,
        options: -quantity,
        cash: Big(optionPrice).times(quantity).neg(),
        shares: quantity - transaction.sold,
        isotGroupPK: transaction.key,
      })),
    ...ending(contract),
    ...refunds.map(({ date, amount, key }) => ({
      eventType: 'SAVINGS_REFUND',
      date,
      cash: Big(amount).neg(),
      spfWithdrawalPK: key,
    })),
    ...(contract.otherEvents ?? []).map(({ cash, ...event }) => ({ ...event, cash: Big(cash) })),
  ];
  return events;
};
