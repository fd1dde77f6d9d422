/*
 * Shapes a contract into the records that the app receives: a summary, the operations open to it,
 * and a full record with events and totals. The full record builds on the other two and takes its
 * totals from the same event list that it sends, so the figures and the list agree. Amounts start
 * in the fund's currency and pass through one helper that converts them for display. The
 * operations are also what the routes consult before they change a contract.
 */
import Big from 'big.js';
import type { CurrentContract } from '../portfolio/currentContracts';
import { today } from '../dates';
import { convert } from '../exchangeRates';
import { fundCurrency } from '../funds';
import { grantQuantities, isInProgress, unitWorth } from '../portfolio/grants';
import { jsonMoney, money, sum } from '../money';
import { contractEvents } from './savingsContractEvents';
import type { ContractEvent } from './savingsContractEvents';
import { expiryDate, hasMatured, maturityDate } from './savingsContracts';
import { quantityOfAll } from '../transactions';

/**
 * Sent beside the number missed so far; contractTransactions decides what may be started without
 * it.
 */
const MISSED_CONTRIBUTIONS_ALLOWED = 12;

/**
 * The amount must be in the fund's currency, as contract prices and event cash are. One already
 * converted would be converted twice.
 */
const amountIn = (contract: CurrentContract, amount: Big | number, currency: string) =>
  jsonMoney(convert(money(amount, fundCurrency(contract.fund)), currency));

export const contractSummary = (contract: CurrentContract, currency: string) => {
  const { grant } = contract;
  // These quantities are decimal objects, and toFixed without an argument sends them as plain
  // digits, without rounding or an exponent.
  const { granted, used, unused, outstanding } = grantQuantities(grant);
  const pending = quantityOfAll(grant.movements.filter(isInProgress));
  // The target is the fund's own currency, so the option price does not follow the display
  // currency. The record sends the same value under both price names.
  const grantPrice = amountIn(contract, contract.optionPrice, fundCurrency(contract.fund));
  // Unused options are reported as cancelled or expired only when none are outstanding. With 600
  // unused and 600 outstanding the field is '0'; once outstanding falls to 0 it becomes '600'.
  return {
    contractPK: contract.contractPK,
    employeeGrantPK: contract.employeeGrantPK,
    contractApplicationPK: contract.contractApplicationPK,
    contractDefName: contract.name,
    contractNumber: contract.number,
    contractStatus: contract.status,
    matured: hasMatured(contract),
    contributionsSuspended: contract.isSuspended ?? false,
    expired: expiryDate(contract) < today(),
    optionsGranted: granted.toFixed(),
    optionsExercised: used.toFixed(),
    optionsCancelledOrExpired: outstanding.eq(0) ? unused.toFixed() : '0',
    optionsOutstanding: outstanding.toFixed(),
    optionsPendingExercise: pending.toFixed(),
    grantPriceInGrantCurrency: grantPrice,
    grantPriceInFundCurrency: grantPrice,
    maturityDate: maturityDate(contract),
    expiryDate: expiryDate(contract),
    monthlyContributionAmount: amountIn(contract, contract.monthlyAmount, currency),
    contractTermInYears: contract.termInYears,
    missedContributionsSoFar: contract.missedMonths ?? 0,
    missedContributionsAllowed: MISSED_CONTRIBUTIONS_ALLOWED,
    hasPositiveEstimatedGain: unitWorth(grant).amount.gt(0),
  };
};

/** What may be started on the contract now. */
export const contractTransactions = (contract: CurrentContract) => {
  // The app gets two flags for an operation, and here they are always equal.
  const offer = (isOffered: boolean) => ({ allowed: isOffered, possible: isOffered });
  const { available } = grantQuantities(contract.grant);
  // Saving ends at maturity even if the status is still ACTIVE. Cancelling, suspending and
  // resuming depend on this, and the suspended flag makes the last two exclude each other.
  const isSaving = contract.status === 'ACTIVE' && !hasMatured(contract);
  // Exercising and taking the savings back are offered under the same condition, so both close
  // when no option is available.
  const canExercise = hasMatured(contract) && available.gt(0);
  return {
    isotCreate: offer(canExercise),
    isotCreateLabel: 'Exercise Options',
    bsotElection: offer(contract.grant.releaseElection === 'GRANT'),
    bsotElectionLabel: 'Choose What Happens At Maturity',
    bsotEventPK: `88${contract.contractPK}`,
    savingsRefund: offer(canExercise),
    contractCancel: offer(isSaving),
    suspendContributions: offer(isSaving && !contract.isSuspended),
    resumeContributions: offer(isSaving && (contract.isSuspended ?? false)),
  };
};

/**
 * An event dated today does not count as future. Options and shares are tested against undefined,
 * so a quantity of 0 is sent as '0' instead of being dropped. Cash of zero also stays, because a
 * Big object is truthy.
 */
const eventRecord = (contract: CurrentContract, event: ContractEvent, currency: string) => ({
  eventType: event.eventType,
  date: event.date,
  future: event.date > today(),
  cash: event.cash && amountIn(contract, event.cash, currency),
  options: event.options === undefined ? undefined : String(event.options),
  withdrawalFees: event.withdrawalFees && amountIn(contract, event.withdrawalFees, currency),
  feederDepositDate: event.feederDepositDate,
  proceedsSummary: event.shares === undefined ? undefined : { shares: String(event.shares) },
  isotGroupPK: event.isotGroupPK,
  spfWithdrawalPK: event.spfWithdrawalPK,
});

export const savingsContractRecord = (contract: CurrentContract, currency: string) => {
  const { grant } = contract;
  const { outstanding } = grantQuantities(grant);
  const events = contractEvents(contract);
  // Adds up cash of the named types and passes over events that have none, such as missed
  // contributions.
  const cashOf = (...types: readonly string[]): Big =>
    sum(events.flatMap(({ eventType, cash }) => (cash && types.includes(eventType) ? [cash] : [])));
  // Adjustments are added with the sign that they carry, so a negative one has to be stored as a
  // negative amount.
  const deposits = cashOf(
    'FEEDER_DEPOSIT',
    'FEEDER_ADJUSTMENT_POSITIVE',
    'FEEDER_ADJUSTMENT_NEGATIVE',
  );
  // This money counts as contributed and also leaves the feeder account. With 500 deposited and
  // 150 used, the balance is 350 and total contributions grow by 150. Nothing is counted twice,
  // since contractEvents drops the ordinary contribution for such a month.
  const fromDeposits = cashOf('CONTRIBUTION_WITH_MATCHED_DEPOSIT');
  return {
    summary: contractSummary(contract, currency),
    tx: contractTransactions(contract),
    events: events.map(event => eventRecord(contract, event, currency)),
    outstandingEstimatedGain: amountIn(
      contract,
      unitWorth(grant).amount.times(outstanding),
      currency,
    ),
    totalContributions: amountIn(contract, cashOf('CONTRIBUTION').plus(fromDeposits), currency),
    feederAccountBalance: amountIn(contract, deposits.minus(fromDeposits), currency),
    totalBonusAndInterest: amountIn(contract, cashOf('INTEREST'), currency),
    hasOptionCertificate: contract.status !== 'MIGRATING',
    hasMaturityStatement: hasMatured(contract),
  };
};
