/*
 * Serves the transaction history of the signed-in account: a summary, a paged list, a detail
 * record per type and the cancelling of an exercise. The reading routes select from
 * account.holdings.transactions and hand the result to historyItem or to a detail function; the
 * cancelling route alone changes something, through amend. Both withdrawal paths select by
 * apiTypeOf, the function that also sets txApiType in the list, so the type of a listed entry
 * agrees with the path that finds it.
 */
import {
  dividendDetail,
  electionDetail,
  offeringReleaseDetail,
  savingsRefundDetail,
  shareTransactionDetail,
  withdrawalDetail,
} from './historyDetails';
import { apiTypeOf, historyItem } from './historyItems';
import { json, notFound } from '../routes';
import type { Route } from '../routes';
import { transactableSummary } from './transactableSummary';
import { amend, enteredAt } from '../transactions';
import type { SavingsRefund, Transaction, Withdrawal } from '../transactions';
import { wordsIn } from '../words';
import type { Account } from '../world';

/**
 * The arguments are swapped to put the newest first. Comparing as text gives the right order only
 * while enteredAt returns text that sorts in order of time.
 */
const latestFirst = (a: Transaction, b: Transaction): number =>
  enteredAt(b).localeCompare(enteredAt(a));

/** The detail record of one kind of transaction, under its key. */
const detailRoute = <Kind extends Transaction>(
  path: string,
  isOfKind: (transaction: Transaction) => transaction is Kind,
  detail: (transaction: Kind, account: Account) => object,
): Route => ({
  method: 'GET',
  path: `${path}/:key`,
  answer: ({ account, params }) => {
    // The kind is checked as well as the key, so a key that belongs to another kind of transaction
    // answers notFound. Filtering with the type guard first also gives detail the narrowed type.
    const found = account.holdings.transactions
      .filter(isOfKind)
      .find(({ key }) => key === params.key);
    return found ? json(detail(found, account)) : notFound();
  },
});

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
      // The key must belong to an exercise; that of a sale or release is treated as unknown.
      const exercise = transactions.find(one => one.kind === 'EXERCISE' && one.key === key);
      if (!exercise) {
        return notFound();
      }
      // An exercise without an order passes, as does one whose order has no fills, since a length
      // of 0 is falsy. A single fill is enough to refuse with 422.
      if (exercise.state !== 'PENDING' || exercise.order?.fills.length) {
        const errorMessages = [wordsIn(account.dialect).tooLateToCancel];
        return json({ failureType: 'VALIDATION_ERRORS', errorMessages }, 422);
      }
      // Only the state changes, so the exercise stays in the history and is listed from then on
      // under cancelledTxs.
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
      // The index counts pages, not entries: index 2 with size 25 starts at entry 50 and ends
      // before 75. Without parameters the first 25 entries are returned.
      const start = Number(query.get('index') ?? 0) * size;
      // toSorted returns a new array, so the stored order of the transactions is untouched.
      // Sorting has to come before slicing, or each page would be ordered only within itself. A
      // start beyond the end gives four empty lists.
      const page = holdings.transactions.toSorted(latestFirst).slice(start, start + size);
      const items = (some: readonly Transaction[]) =>
        some.map(transaction => historyItem(transaction, holdings, wordsIn(dialect)));
      // The state is tested before the kind, so a cancelled or expired election goes with the
      // cancelled or expired entries and not with the elections.
      const listOf = ({ kind, state }: Transaction) => {
        if (state === 'CANCELLED' || state === 'EXPIRED') {
          return state;
        }
        return kind === 'RELEASE_ELECTION' ? 'ELECTION' : 'TRANSACTION';
      };
      // Each entry of the page falls into exactly one list, and filtering keeps the latest first
      // within it. A list can be empty here while other pages hold entries for it.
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
  detailRoute(
    'ov-ptpapi/v1/isots',
    transaction => transaction.kind === 'EXERCISE',
    shareTransactionDetail,
  ),
  detailRoute(
    'ov-ptpapi/v1/bsots',
    transaction => transaction.kind === 'RELEASE' || transaction.kind === 'DIVIDEND_PAYMENT',
    (transaction, account) =>
      transaction.kind === 'RELEASE'
        ? shareTransactionDetail(transaction, account)
        : dividendDetail(transaction, account),
  ),
  detailRoute(
    'ov-ptpapi/v1/bsot-elections',
    transaction => transaction.kind === 'RELEASE_ELECTION',
    electionDetail,
  ),
  detailRoute(
    'ov-ptpapi/v1/withdrawals/realtime-transactions',
    (transaction): transaction is Withdrawal =>
      apiTypeOf(transaction) === 'WITHDRAWAL_REALTIME_TRANSACTION',
    withdrawalDetail,
  ),
  detailRoute(
    'ov-ptpapi/v1/withdrawals',
    (transaction): transaction is Withdrawal | SavingsRefund =>
      apiTypeOf(transaction) === 'WITHDRAWAL',
    (transaction, account) =>
      transaction.kind === 'SAVINGS_REFUND'
        ? savingsRefundDetail(transaction, account)
        : withdrawalDetail(transaction, account),
  ),
  detailRoute(
    'rest/participant/v2/offering-release',
    (transaction): transaction is Withdrawal => transaction.kind === 'OFFERING_RELEASE',
    offeringReleaseDetail,
  ),
];
