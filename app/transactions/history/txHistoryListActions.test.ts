/*
 * Runs the list's thunks against a stubbed service: paging, failures, overtaken requests, unseen
 * reloads and the joining of pages. Most tests go through historyOf, which queues one answer for
 * each request and wraps the store. Answers are given out by order of request, so the order of the
 * calls decides which page each one gets.
 */
import { json, settle, signIn, startTestService } from '../../core/net/testService';
import { loadRequest } from '../../core/store/loadRequest';
import { loadUnseen } from '../../core/store/unseenLoads';
import { createTestStore } from '../../start/testStore';
import type { TxListItem } from './list-item/txListItem';
import { reloadTransactionHistory, requestMoreTransactions } from './txHistoryListActions';
import { txHistoryListRequest } from './txHistoryListSlice';
import { updateTxHistoryItem, type TxHistoryPage } from './txHistoryPage';

/**
 * Keys run on from the first: exercises(20, 20) gives 20 to 39, five of which are also in
 * exercises(0, 25).
 */
const exercises = (first: number, count: number): readonly TxListItem[] =>
  Array.from({ length: count }, (_, index) => ({
    txApiType: 'ISOT',
    isotGroupPK: String(first + index),
  }));

/** The history as the test left it: one answer for each request, in order. */
const historyOf = (...answers: readonly (TxHistoryPage | Promise<TxHistoryPage> | 'failure')[]) => {
  // A copy, since shift empties it. A promise among the answers lets a test hold one back.
  const waiting = [...answers];
  signIn();
  const { requests } = startTestService(async () => {
    // The answer leaves the queue as soon as the request arrives, before it is awaited, so a late
    // one does not change which answer the next request gets.
    const answer = await waiting.shift();
    return answer === 'failure' ? json(500) : json(200, answer);
  });
  const store = createTestStore();
  return {
    // Keeps only the query of each path. The 1 before txHistory is the account that signIn
    // provides.
    askedPages: () => requests.map(({ path }) => path.replace(/^.*\/1\/txHistory\?/, '')),
    more: (onError?: () => void) => store.dispatch(requestMoreTransactions(onError)),
    reload: () => store.dispatch(reloadTransactionHistory()),
    state: () => store.getState().txHistoryList,
    held: () => store.getState().txHistoryList.list.allTransactions?.txs?.length,
  };
};

test('asks page after page until one is short, counting what it holds already', async () => {
  // The second page repeats 20 to 24, so 25 and 20 make 40. With its 5 expired ones it still
  // counts 25 and is full, so only the empty third page ends the list.
  const history = historyOf(
    { txs: exercises(0, 25) },
    { txs: exercises(20, 20), expiredTxs: exercises(90, 5) },
    {},
  );
  await history.more();
  await history.more();
  expect(history.held()).toBe(40);
  expect(history.state().list.allTransactionsLoaded).toBe(false);

  // The third call gets the empty page, and the fourth sends nothing: three requests are all that
  // is recorded.
  await history.more();
  await history.more();
  expect(history.state().list.allTransactionsLoaded).toBe(true);
  expect(history.askedPages()).toEqual(['index=0&size=25', 'index=1&size=25', 'index=2&size=25']);
});

test.each<[string, TxHistoryPage | 'failure']>([
  ['that failed', 'failure'],
  ['that cannot be joined to the others', JSON.parse('{ "txs": { "0": {} } }')],
])('a page %s is asked for again, and takes nothing away', async (_, page) => {
  // The store tells it to developers.
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  const onError = jest.fn();
  // The second answer is the bad one. It leaves currentIndex at 1, so the third request asks for
  // the same page again and brings the list to 25 and 3, that is 28.
  const history = historyOf({ txs: exercises(0, 25) }, page, { txs: exercises(25, 3) });
  await history.more(onError);
  await history.more(onError);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(history.state()).toMatchObject({
    rawData: { error: true },
    list: { currentIndex: 1, allTransactionsLoaded: false },
  });

  await history.more(onError);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(history.held()).toBe(28);
  reported.mockRestore();
});

test('a page that was asked for before the list began again never enters it', async () => {
  let answerLate: (page: TxHistoryPage) => void = () => undefined;
  const late = new Promise<TxHistoryPage>(resolve => (answerLate = resolve));
  const history = historyOf({ txs: exercises(0, 25) }, late, { txs: exercises(0, 25) }, {});
  await history.more();
  // Not awaited: its answer stays open until the reload is done.
  const overtaken = history.more();
  await history.reload();
  // If this page were let in, the list would hold 50.
  answerLate({ txs: exercises(25, 25) });
  await overtaken;
  expect(history.held()).toBe(25);

  // The reload counts as one page, so the next is index=1 and not index=2.
  await history.more();
  expect(history.askedPages().at(-1)).toBe('index=1&size=25');
});

test('begins again unseen with as many pages as somebody has in view', async () => {
  const history = historyOf(
    { txs: exercises(1, 25) },
    { txs: exercises(26, 25) },
    { txs: exercises(0, 25) },
    { txs: exercises(25, 25) },
  );
  await history.more();
  // Left open, so that the first unseen reload below meets a page that is still awaited.
  const next = history.more();
  // Somebody waits for the second page.
  loadUnseen(() => void history.reload());
  // That reload sends no request: the two pages asked for after these are both accounted for by
  // the second one.
  await next;
  // Two pages are in view by now, so this reload fetches two.
  loadUnseen(() => void history.reload());
  await settle();
  expect(history.askedPages().slice(2)).toEqual(['index=0&size=25', 'index=1&size=25']);
  // The old list ran from 1 to 50 and the new one from 0 to 49, so the expected range shows that
  // it was replaced and not joined.
  expect(history.state().list).toMatchObject({
    currentIndex: 2,
    allTransactions: { txs: exercises(0, 50) },
  });
});

test('a damaged answer that nobody was to see does not keep others from coming', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  let answerLate: (page: TxHistoryPage) => void = () => undefined;
  const late = new Promise<TxHistoryPage>(resolve => (answerLate = resolve));
  signIn();
  startTestService(async () => json(200, await late));
  const store = createTestStore();
  // This request is out first and answered last, with the damaged one coming and going in between.
  const seen = store.dispatch(requestMoreTransactions());
  const damaged = loadUnseen(() =>
    store.dispatch(loadRequest(txHistoryListRequest, async () => JSON.parse('{}'))),
  );
  // The failed load resolves to undefined and does not reject.
  expect(await damaged).toBeUndefined();

  // The earlier request still counts as current, and its three transactions enter the list.
  answerLate({ txs: exercises(0, 3) });
  await seen;
  expect(store.getState().txHistoryList.list.allTransactions?.txs).toHaveLength(3);
  reported.mockRestore();
});

test('keeps what has a key, and two kinds that number theirs alike', async () => {
  // BSOT 1 stays beside ISOT 1, as the kind belongs to the key. The second BSOT has only a key of
  // another kind and the withdrawal a blank one, so both are dropped, and the last repeats ISOT 3
  // from the first page.
  const history = historyOf(
    { txs: exercises(0, 25) },
    {
      txs: [
        { txApiType: 'BSOT', bsotPK: '1' },
        { txApiType: 'BSOT', isotGroupPK: '2' },
        { txApiType: 'WITHDRAWAL', spfWithdrawalPK: ' ' },
        { ...exercises(3, 1)[0]!, txNoun: 'Repeated' },
      ],
    },
  );
  await history.more();
  await history.more();
  // The slice skips the 25 of the first page and leaves what the second added.
  expect(history.state().list.allTransactions?.txs?.slice(25)).toEqual([
    { txApiType: 'BSOT', bsotPK: '1' },
  ]);
});

test('a transaction that has got on keeps its place, and a cancelled one goes to its like', () => {
  const [first, second] = exercises(0, 2) as [TxListItem, TxListItem];
  const filled = { ...first, statusComplete: true };
  const cancelled = { ...first, statusCancelled: true };
  const held = { txs: [first, second] };
  // A completed transaction stays at its index within txs. Moving it under another heading is left
  // to getTxSections.
  expect(updateTxHistoryItem(held, filled).txs).toEqual([filled, second]);
  // A cancelled one leaves txs for cancelledTxs, a list that did not exist before.
  expect(updateTxHistoryItem(held, cancelled)).toMatchObject({
    txs: [second],
    cancelledTxs: [cancelled],
  });
});
