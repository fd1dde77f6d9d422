/*
 * Turns savings contracts into cards whose buttons are the offered transactions of the types
 * listed in TEST_IDS. Labels and start actions are taken over unchanged from the portfolio's
 * transactions. Contracts left without buttons are removed at the end, once their transactions
 * have been chosen.
 */
import { mapIntact } from '../../core/values/mapIntact';
import type { SayeContractSummaryTx } from '../../portfolio/saye/sayeContractRecords';
import { SayeContractSummaryHeader } from '../../portfolio/saye/SayeContractSummaryHeader';
import {
  offeredSayeContractTransactions,
  type SayeContractTransaction,
} from '../../portfolio/saye/sayeContractTransactions';
import type { TxCard } from './AvailableTxCard';

/**
 * Serves as filter as well as table: a transaction type gets a button only if it has an entry
 * here.
 */
const TEST_IDS = {
  isotCreate: 'isot_create_',
  bsotElection: 'bsot_election_',
  savingsRefund: 'savings_refund_',
  resumeContributions: 'resume_contributions_',
} as const;

type CardTransaction = SayeContractTransaction & { readonly type: keyof typeof TEST_IDS };

/**
 * Narrows the type too, so that TEST_IDS[type] is known to exist.
 */
const isForCard = (transaction: SayeContractTransaction): transaction is CardTransaction =>
  transaction.type in TEST_IDS;

/**
 * The transactions of a contract that are worth a card. Who can use options that gain something is
 * not offered the savings back instead.
 */
const cardTransactions = (contract: SayeContractSummaryTx): readonly CardTransaction[] => {
  const transactions = offeredSayeContractTransactions(contract).filter(isForCard);
  // Needs both a gain and a way to realise it. With a gain but neither of these two transactions,
  // the refund stays on offer.
  const canGain =
    contract.summary.hasPositiveEstimatedGain &&
    transactions.some(({ type }) => type === 'isotCreate' || type === 'bsotElection');
  return transactions.filter(({ type }) => type !== 'savingsRefund' || !canGain);
};

/** A card for each savings contract with something to do. */
export const sayeContractCards = (
  contracts: readonly SayeContractSummaryTx[] = [],
): readonly TxCard[] =>
  mapIntact(contracts, contract => ({
    key: `sayeContract_${contract.summary.contractPK}`,
    body: <SayeContractSummaryHeader summary={contract.summary} />,
    buttons: cardTransactions(contract).map(({ type, label, start }) => ({
      testID: TEST_IDS[type] + contract.summary.contractPK,
      label,
      start,
    })),
  })).filter(({ buttons }) => buttons.length > 0);
