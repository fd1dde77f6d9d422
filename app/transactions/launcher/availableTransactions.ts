/*
 * Turns what the separate requests brought into the lists of cards to show, and tells whether
 * there is anything to do. Tasks and savings plans are filtered first, because both the enrolment
 * cards and the final flag are made from the filtered lists. Savings contract cards are built
 * before the transactable ones and stand ahead of them in the list.
 */
import { filterIntact, gatherIntact } from '../../core/values/mapIntact';
import type { Maybe } from '../../core/values/valueTests';
import { filterSavingsPlansForTransactionsTab } from '../../enrolment/actionablePlans';
import { isSupportedEnrolmentTask, type EnrolmentTask } from '../../enrolment/enrolmentTasks';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import type { ImportantNotification } from '../../messages/notificationsApi';
import type { RetailAccount } from '../../portfolio/portfolioQueries';
import { getSupportedRetailAccounts } from '../../portfolio/retail/retailAccounts';
import type { SayeContractSummaryTxList } from '../../portfolio/saye/sayeContractRecords';
import type { EligibleSayeContractList } from '../saye/sayeContractApplicationApi';
import type { TxCard } from './AvailableTxCard';
import { eligibleSayeContractCards } from './eligibleSayeContractCards';
import { buildEnrolmentCards, type EnrolmentCard } from './enrolmentCards';
import { sayeContractCards } from './sayeContractCards';
import {
  getTransactableCards,
  hasTransactableActionsFromTransactionSummary,
} from './transactableCards';
import type { TransactableSummary } from './transactableSummary';

/**
 * The Maybe fields can be absent, and each is then treated as offering nothing: heldBackGrantPKs
 * falls back to an empty list, for example, so no grant is held back.
 */
interface Offers {
  readonly summary: Maybe<TransactableSummary>;
  /** The grants that cannot be exercised yet, although the summary offers them. */
  readonly heldBackGrantPKs: Maybe<readonly string[]>;
  readonly sayeContracts: Maybe<SayeContractSummaryTxList>;
  readonly eligibleSayeContracts: Maybe<EligibleSayeContractList>;
  readonly tasks: readonly ImportantNotification[];
  readonly savingsPlans: readonly SavingsPlan[];
  readonly retailAccounts: readonly RetailAccount[];
}

/** All cards, in the order in which they are shown. */
export interface AvailableTransactions {
  readonly retailAccounts: readonly RetailAccount[];
  readonly enrolmentCards: readonly EnrolmentCard[];
  readonly cards: readonly TxCard[];
  /** Accounts at the firm alone are nothing to do here. */
  readonly hasPossibleAndAllowedTx: boolean;
}

/**
 * Both tests are needed: a notification of another type is no enrolment task, and an enrolment
 * task may be of a kind that is not supported.
 */
const isForTransactionsTab = (task: ImportantNotification): task is EnrolmentTask =>
  task.type === 'ENROLLMENT' && isSupportedEnrolmentTask(task);

export const getAvailableTransactions = (offers: Offers): AvailableTransactions => {
  const { summary, sayeContracts, eligibleSayeContracts } = offers;
  const tasks = filterIntact(offers.tasks, isForTransactionsTab);
  const savingsPlans = filterSavingsPlansForTransactionsTab(offers.savingsPlans);
  // Each builder is passed as a function, so it runs inside gatherIntact and not before it. Their
  // order is the order on the screen: invitations to save, then running contracts.
  const contractCards = gatherIntact(
    () => eligibleSayeContractCards(eligibleSayeContracts?.eligibleSayeContracts),
    () => sayeContractCards(sayeContracts?.summaryTxs),
  );
  // The flag asks the summary itself and not its cards, because a summary can offer something
  // without yielding a card. Two retail accounts with all else empty give false, while one
  // supported task gives true.
  return {
    retailAccounts: getSupportedRetailAccounts(offers.retailAccounts),
    enrolmentCards: buildEnrolmentCards(tasks, savingsPlans),
    cards: [...contractCards, ...getTransactableCards(summary, offers.heldBackGrantPKs ?? [])],
    hasPossibleAndAllowedTx:
      hasTransactableActionsFromTransactionSummary(summary) ||
      contractCards.length + tasks.length + savingsPlans.length > 0,
  };
};
