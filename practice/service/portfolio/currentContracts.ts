/*
 * Joins savings contracts with their options and their refunds. The grants come from awardTypesOf,
 * which makes them from the same contracts and adds what transactions have moved.
 */
import { awardTypesOf } from './grants';
import type { CurrentGrant } from './grants';
import type { Holdings, SavingsContract } from '../holdings';
import { counts } from '../transactions';
import type { SavingsRefund } from '../transactions';

/** A savings contract with its options, and with what was paid back of its savings. */
export type CurrentContract = SavingsContract & {
  readonly grant: CurrentGrant;
  readonly refunds: readonly SavingsRefund[];
};

export const contractsOf = (holdings: Holdings): readonly CurrentContract[] => {
  const grants = awardTypesOf(holdings).flatMap(awardType => awardType.grants);
  const refunds = holdings.transactions
    .filter(transaction => transaction.kind === 'SAVINGS_REFUND')
    .filter(counts);
  return holdings.savingsContracts.flatMap(contract => {
    const grant = grants.find(one => one.employeeGrantPK === contract.employeeGrantPK);
    // A contract whose grant is not found is dropped, so callers can rely on the grant being
    // there. Without refunds, the list is empty.
    return grant
      ? {
          ...contract,
          grant,
          refunds: refunds.filter(({ contractPK }) => contractPK === contract.contractPK),
        }
      : [];
  });
};
