import { gatherIntact } from '../../core/values/mapIntact';
import { isObjectPresent, type Maybe } from '../../core/values/valueTests';
import type { TxCard } from './AvailableTxCard';
import { exerciseCards } from './exerciseCards';
import { releaseElectionCards } from './releaseElectionCards';
import type { TransactableSummary } from './transactableSummary';
import { trancheElectionCards } from './trancheElectionCard';
import { withdrawalCards } from './withdrawalCards';

/** A card for all that the summary offers. */
export const getTransactableCards = (
  summary: Maybe<TransactableSummary>,
  heldBackGrantPKs?: readonly string[],
): readonly TxCard[] =>
  gatherIntact(
    () => withdrawalCards(summary?.withdrawableSummary),
    () => releaseElectionCards(summary?.bsotElections),
    () => exerciseCards(summary?.isotCreates, heldBackGrantPKs),
    () => trancheElectionCards(summary?.trancheLevelBsotElections),
  );

/** Elections of future vests count also while there is no grant to make them for. */
export const hasTransactableActionsFromTransactionSummary = (
  summary: Maybe<TransactableSummary>,
): boolean =>
  getTransactableCards(summary).length > 0 || isObjectPresent(summary?.trancheLevelBsotElections);
