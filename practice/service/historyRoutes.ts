/*
 * Serves the summary and the transaction history of an account, and lets a pending exercise be
 * cancelled. History and cancelling both work on `holdings.transactions`: the one sorts, cuts and
 * divides it for a page, the other changes an entry's state through `amend`.
 */
import { historyItem } from './historyItems';
import { json, notFound } from './routes';
import type { Route } from './routes';
import { transactableSummary } from './transactableSummary';
import { amend, enteredAt } from './transactions';
import type { Transaction } from './transactions';
import { wordsIn } from './words';

/**
 * The operands are swapped, b before a, which puts the latest entry first.
 */
const latestFirst = (a: Transaction, b: Transaction): number =>
  enteredAt(b).localeCompare(enteredAt(a));

export const historyRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/transactable-summary',
    answer: ({ account }) => json(transactableSummary(account)),
  },
  {
    // Only an exercise that nothing has happened to yet can be taken back.
    method: 'DELETE',
    path: 'ov-ptpapi/v1/isots/:key',
    answer: ({ account, params: { key = '' } }) => {
      const { transactions } = account.holdings;
      // The kind is part of the match, so the key of another kind of transaction gives not found
      // and not the validation error below.
      const exercise = transactions.find(one => one.kind === 'EXERCISE' && one.key === key);
      if (!exercise) {
        return notFound();
      }
      if (exercise.state !== 'PENDING') {
        const errorMessages = [wordsIn(account.dialect).tooLateToCancel];
        return json({ failureType: 'VALIDATION_ERRORS', errorMessages }, 422);
      }
      amend(account, key, { state: 'CANCELLED' });
      return json({});
    },
  },
  {
    // A page holds so many entries over all four lists together.
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/txHistory',
    answer: ({ account, query }) => {
      const { holdings, dialect } = account;
      const size = Number(query.get('size') ?? 25);
      // Pages count from zero: index 2 with size 10 starts at 20 and takes entries 20 to 29.
      // Sorting has to come before the cut, and `toSorted` leaves the array of the holdings as it
      // is.
      const start = Number(query.get('index') ?? 0) * size;
      const page = holdings.transactions.toSorted(latestFirst).slice(start, start + size);
      const items = (some: readonly Transaction[]) =>
        some.map(transaction => historyItem(transaction, holdings, wordsIn(dialect)));
      // The state is looked at before the kind, so a cancelled release election goes to
      // `cancelledTxs` and not to `elections`.
      const listOf = ({ kind, state }: Transaction) => {
        if (state === 'CANCELLED' || state === 'EXPIRED') {
          return state;
        }
        return kind === 'RELEASE_ELECTION' ? 'ELECTION' : 'TRANSACTION';
      };
      // Filters the page that is already cut, so a list may be empty here and still have entries
      // on a later page.
      const inList = (list: ReturnType<typeof listOf>) =>
        items(page.filter(transaction => listOf(transaction) === list));
      return json({
        txs: inList('TRANSACTION'),
        cancelledTxs: inList('CANCELLED'),
        expiredTxs: inList('EXPIRED'),
        elections: inList('ELECTION'),
      });
    },
  },
];
