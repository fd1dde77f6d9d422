/*
 * Finds where a transaction drew from by matching its keys against the current holdings. The kind
 * decides both which list is searched and which key is compared, so the result holds award types,
 * plans or savings contracts, and is empty when nothing matches.
 */
import { awardTypesOf } from '../portfolio/grants';
import type { Holdings } from '../holdings';
import type { Transaction } from '../transactions';

/** The award types, the plan or the contract that a transaction took from. */
export const sourcesOf = (transaction: Transaction, holdings: Holdings) => {
  switch (transaction.kind) {
    case 'EXERCISE':
    case 'RELEASE':
    case 'RELEASE_ELECTION': {
      // One release can span several grants, so each award type is tested against all their keys.
      const keys = new Set(transaction.grants.map(({ employeeGrantPK }) => employeeGrantPK));
      return awardTypesOf(holdings).filter(({ grants }) =>
        grants.some(({ employeeGrantPK }) => keys.has(employeeGrantPK)),
      );
    }
    case 'SALE':
    case 'TRANSFER':
    case 'CASH_WITHDRAWAL':
    case 'OFFERING_RELEASE':
      return holdings.plans.filter(
        ({ savingsPlanId }) => savingsPlanId === transaction.savingsPlanId,
      );
    case 'SAVINGS_REFUND':
      return holdings.savingsContracts.filter(
        ({ contractPK }) => contractPK === transaction.contractPK,
      );
    case 'DIVIDEND_PAYMENT':
      return holdings.awardTypes.filter(({ grants }) =>
        grants.some(({ employeeGrantPK }) => employeeGrantPK === transaction.employeeGrantPK),
      );
  }
};
