/*
 * Draws the dashboard with a real store against a test service and checks when it asks for the
 * summary and what it shows when there is little to show. The first test follows the requests
 * through changes of account, currency and data. The second compares tasks that arrive empty with
 * tasks that fail.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { json, signIn, startTestService } from '../core/net/testService';
import { clearPtp, setPtp } from '../core/session/ptpSlice';
import { setDisplayCurrency } from '../portfolio/portfolioActions';
import { createTestStore, testAccount } from '../start/testStore';
import { Dashboard } from './Dashboard';
import { resetDashboardData } from './dashboardActions';

test('loads for each account and currency in turn, and not while none is chosen', async () => {
  // Every answer is a failure, so the test also shows that an error does not start the load again
  // by itself.
  const { requests } = startTestService(() => json(500));
  signIn();
  const store = createTestStore();
  // Other paths have no second part after the split and drop out, leaving just the account and
  // currency asked for.
  const summaries = () =>
    requests.map(({ path }) => path.split('portfolioSummary/')[1]).filter(asked => asked);

  render(
    <Provider store={store}>
      <Dashboard />
    </Provider>,
  );
  await screen.findByText("We're sorry.");
  expect(summaries()).toEqual(['1']);

  // Counts all requests, not only summaries: without an account nothing at all may be asked.
  const count = requests.length;
  await act(async () => store.dispatch(clearPtp()));
  expect(requests).toHaveLength(count);

  await act(async () => store.dispatch(setPtp(testAccount({ employeePK: '2' }))));
  await act(async () => store.dispatch(setDisplayCurrency('2', 'EUR')));
  expect(summaries()).toEqual(['1', '2', '2/EUR']);

  // Whoever empties it need not load it, too.
  await act(async () => store.dispatch(resetDashboardData()));
  // The reset clears the error as well, so the page counts as emptied and asks for the same
  // account and currency again.
  expect(summaries()).toEqual(['1', '2', '2/EUR', '2/EUR']);
});

test.each([200, 500])('shares whose worth is not shown, and tasks with %i', async status => {
  const events = { inProgressEvents: [], upcomingEvents: [], pastEvents: [] };
  startTestService(({ path }) => {
    // Must come before the general answer, which would otherwise serve the tasks too.
    if (path.endsWith('/tasks')) return json(status, { data: [] });
    return json(200, {
      ptpSummaryConfigType: 'QUANTITY_ONLY',
      allChunksTotalValue: { amount: '100', currency: 'USD' },
      data: { events },
    });
  });
  signIn();
  render(
    <Provider store={createTestStore()}>
      <Dashboard />
    </Provider>,
  );
  await screen.findByText(status === 200 ? /nothing to show/ : /couldn't be loaded/);
});
