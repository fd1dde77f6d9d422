import Big from 'big.js';
import { addDays, addMonths, today } from '../dates';
import type { AwardType, Grant, SavingsContract } from '../holdings';
import type { Account } from '../world';

export const maturityDate = ({ start, termInYears }: SavingsContract): string =>
  addMonths(start, termInYears * 12);

/** Matured options lapse after half a year. */
export const expiryDate = (contract: SavingsContract): string =>
  addMonths(maturityDate(contract), 6);

export const hasMatured = (contract: SavingsContract): boolean =>
  maturityDate(contract) <= (contract.endedOn ?? today());

/** As many options as the whole saving can pay for. */
export const optionsGranted = (contract: SavingsContract): number =>
  Big(contract.monthlyAmount)
    .times(12 * contract.termInYears)
    .div(contract.optionPrice)
    .round(0, Big.roundDown)
    .toNumber();

export const contractGrant = (contract: SavingsContract): Grant => ({
  employeeGrantPK: contract.employeeGrantPK,
  name: contract.name,
  number: contract.number,
  date: contract.start,
  fund: contract.fund,
  price: contract.optionPrice,
  vests: [{ date: maturityDate(contract), quantity: optionsGranted(contract) }],
  // Nothing can be done with its options on the day on which a contract was given up.
  endsOn: contract.endedOn ? addDays(contract.endedOn, -1) : expiryDate(contract),
  givenUpOn: contract.endedOn,
  // Once all is saved, the participant says what the maturity is to bring.
  releaseElection: contract.status === 'FUNDED' && !hasMatured(contract) ? 'GRANT' : undefined,
  releaseMethods: ['NO_TXS_WH', 'SELL_ALL'],
});

export const savingsContractAwardType = (contracts: readonly SavingsContract[]): AwardType => ({
  awardTypePK: '690',
  name: 'Sharesave',
  unit: 'options',
  grants: contracts.map(contractGrant),
  isSaye: true,
});

export const amendContract = (
  account: Account,
  contractPK: string,
  change: Partial<SavingsContract>,
): void => {
  const { holdings } = account;
  const savingsContracts = holdings.savingsContracts.map(contract =>
    contract.contractPK === contractPK ? { ...contract, ...change } : contract,
  );
  account.holdings = { ...holdings, savingsContracts };
};
