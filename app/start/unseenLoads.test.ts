import { json, settle, signIn, startTestService } from '../core/net/testService';
import { setPtp } from '../core/session/ptpSlice';
import { loadAfter } from '../core/store/loadAfter';
import { loadUnseen } from '../core/store/unseenLoads';
import type { AppThunk } from '../core/store/types';
import { doubt } from '../core/store/unknownOutcomes';
import { getDashboardData } from '../dashboard/dashboardActions';
import { getNotificationsFromMessagesModal } from '../messages/messagesActions';
import { loadPortfolio } from '../portfolio/loadPortfolio';
import {
  loadConvertedAmounts,
  loadTransactions,
} from '../transactions/history/list/loadTransactions';
import { createTestStore, testAccount } from './testStore';

const money = (amount: number) => ({ amount: String(amount), currency: 'USD' });
const noEvents = { inProgressEvents: [], upcomingEvents: [], pastEvents: [] };

/** Any of the service's answers, as it stands after so many sales. */
const answerAfter = (sales: number) => (path: string) => {
  const totals = { availableValue: money(100 - sales), totalValue: money(100 - sales) };
  return json(
    200,
    path.includes('graphql')
      ? { data: { portfolio: totals, portfolioModelling: {}, events: noEvents } }
      : {
          allChunksTotalValue: money(100 - sales),
          txs: Array.from({ length: sales }, (_, sale) => ({
            txApiType: 'ISOT',
            isotGroupPK: `${sale}`,
          })),
          data: [],
          messages: Array.from({ length: sales }, () => ({})),
          summaryTxs: Array.from({ length: sales }, () => ({})),
        },
  );
};

const loadAllTransactions: AppThunk = dispatch => {
  dispatch(loadTransactions(true));
  dispatch(loadConvertedAmounts(true));
};

test.each<[string, AppThunk<unknown>]>([
  ['home tab', getDashboardData()],
  ['portfolio', loadPortfolio(true)],
  ['transactions', loadAllTransactions],
  ['messages', getNotificationsFromMessagesModal(true)],
])('%s, loaded unseen, stay as they are until there is an answer', async (_, load) => {
  signIn();
  const store = createTestStore();
  const serve = (answer: (path: string) => Response | Promise<Response>) =>
    startTestService(({ path }) => answer(path));
  const pullUnseen = async () => {
    loadUnseen(() => store.dispatch(load));
    await settle();
  };
  serve(answerAfter(1));
  store.dispatch(load);
  await settle();
  const loaded = store.getState();

  const late: (() => void)[] = [];
  const { requests } = serve(
    path => new Promise(resolve => late.push(() => resolve(answerAfter(2)(path)))),
  );
  await pullUnseen();
  expect(requests.length).toBeGreaterThan(0);
  expect(store.getState()).toEqual(loaded);

  serve(() => json(500));
  await pullUnseen();
  expect(store.getState()).toEqual(loaded);

  serve(answerAfter(3));
  await pullUnseen();
  const latest = store.getState();
  expect(latest).not.toEqual(loaded);

  // It was asked for before.
  late.forEach(answer => answer());
  await settle();
  expect(store.getState()).toEqual(latest);
});

test('what an act has changed is loaded unseen, too, when an unseen load finds out about it', async () => {
  signIn();
  const store = createTestStore();
  startTestService(({ path }) => answerAfter(1)(path));
  store.dispatch(getDashboardData());
  await settle();
  const loaded = store.getState();

  const { requests } = startTestService(() => json(500));
  await loadUnseen(() =>
    store.dispatch<Promise<void>>(async dispatch => {
      await Promise.resolve();
      dispatch(loadAfter('WITHDRAWAL'));
    }),
  );
  await settle();
  expect(requests.length).toBeGreaterThan(0);
  expect(store.getState()).toEqual(loaded);
});

test('the doubt about what was sent outlives a change of account, since somebody may come back', () => {
  const store = createTestStore();
  store.dispatch(doubt());
  store.dispatch(setPtp(testAccount({ employeePK: '2' })));
  expect(store.getState().doubts).toHaveLength(1);
});
