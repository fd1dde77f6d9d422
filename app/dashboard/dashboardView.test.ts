/*
 * Checks which view the home tab picks, and whether it shows charts, by replaying actions through
 * the real root reducer. Each case starts from initialAppState, so nothing carries over from one
 * to the next, and the order of its actions counts. The constants above the tests supply those
 * actions: summaries with and without worth, a quote, an event, a task and failures. The first two
 * tables cover errors of the charts, the last one the whole view.
 */
import type { AppAction } from '../core/store/types';
import { toJsonMoney } from '../core/values/money';
import { tasksRequest } from '../messages/notificationsSlice';
import type { PortfolioSummary } from '../portfolio/portfolioRecords';
import { portfolioTotalsRequest } from '../portfolio/portfolioTotalsSlice';
import { initialAppState, rootReducer } from '../start/rootReducer';
import { setBlackoutOrHolidayMessage } from './banner/blackoutOrHolidaySlice';
import { portfolioModelRequest } from './charts/barChartsSlice';
import { calculateDefaultHeroAction } from './charts/heroValueSlice';
import { portfolioSummaryRequest } from './dashboardSlice';
import {
  selectDashboardView,
  selectDoChartsHaveErrors,
  selectShouldShowCharts,
  type DashboardView,
} from './dashboardView';
import {
  eventsRequest,
  setCompletedPastEventsGraphQL,
  setInProgressEventsGraphQL,
  setUpcomingEventsGraphQL,
} from './events/eventsSlice';
import { setQuotesData } from './quotes/quotesSlice';

const price = toJsonMoney('12.5', 'USD');
const fund = { fundPK: '1', longName: 'Larkmoor', shortName: 'L', cash: false, unitBased: false };
const holdings: PortfolioSummary = {
  ptpSummaryConfigType: 'VALUE_QUANTITY',
  allChunksTotalValue: toJsonMoney('100', 'USD'),
  valuationsVisible: true,
  simpleFundInfos: [fund],
  shortQuotes: [{ fundPK: '1', fmv: true, last: price }],
};
/**
 * Lays the changes over holdings, whose worth is 100 USD, so a case names only what differs.
 * Without changes it gives a summary that has both cards and charts to show.
 */
const arrived = (changes: Partial<PortfolioSummary> = {}) =>
  portfolioSummaryRequest.responseAction({ ...holdings, ...changes });
const worthNothing = arrived({ allChunksTotalValue: toJsonMoney('0.00', 'USD') });
const quantitiesAlone = arrived({ ptpSummaryConfigType: 'QUANTITY_ONLY' });
const quote = setQuotesData(holdings);
const events = [{ title: 'Vest', details: '', date: '2024-05-03' }];
const event = setUpcomingEventsGraphQL(events);
const task = tasksRequest.responseAction({
  data: [{ type: 'GRANT_ACCEPTANCE', acceptanceMethod: 'ONLINE', grantId: 1, grantDate: '' }],
});
/**
 * An empty list is still an answer. Without it the tasks would have neither data nor an error, and
 * a summary of no worth would stay at LOADING instead of reaching NOTHING.
 */
const noTasks = tasksRequest.responseAction({ data: [] });
const noTransactions = { type: 'NO_TRANSACTION_ALLOWED' } as const;
/**
 * The bar charts and the totals are not among these, because the failure of the summary is enough
 * for selectDoChartsHaveErrors.
 */
const failures = [portfolioSummaryRequest, eventsRequest, tasksRequest].map(request =>
  request.errorAction('No network'),
);

/**
 * A case may leave out showsCharts, since toMatchObject compares only the keys it is given.
 */
type Case = [string, readonly AppAction[], { view: DashboardView; showsCharts?: boolean }];

test.each([portfolioSummaryRequest, portfolioModelRequest, portfolioTotalsRequest])(
  'the charts say so when one of their requests fails: $name',
  request => {
    const state = [arrived(), request.errorAction('')].reduce(rootReducer, initialAppState);
    expect(selectDoChartsHaveErrors(state)).toBe(true);
  },
);

// With a total of 12.5 USD known, the totals request drops out of those the charts depend on, so
// its failure does not count. Without a total the same failure does.
test.each<[string, readonly AppAction[], boolean]>([
  ['a total that is known', [calculateDefaultHeroAction({ totalValue: price })], false],
  ['no total yet', [], true],
])('with %s, totals that fail on the portfolio tab', (_, actions, doChartsHaveErrors) => {
  const state = [arrived(), ...actions, portfolioTotalsRequest.errorAction('')].reduce(
    rootReducer,
    initialAppState,
  );
  expect(selectDoChartsHaveErrors(state)).toBe(doChartsHaveErrors);
});

// The last rows turn on small differences. An answer of {} ends as NOTHING despite a quote and an
// event, because it does not pass isObjectPresent. Three failures give ERROR, yet a quote from
// before them is enough for CARDS. In the row of tasks alone the task comes after the failures, so
// that its answer takes the place of the error of the tasks request.
test.each<Case>([
  ['a start', [], { view: 'LOADING' }],
  ['a load that begins', [portfolioSummaryRequest.requestAction()], { view: 'LOADING' }],
  ['holdings', [arrived()], { view: 'CARDS', showsCharts: true }],
  [
    'quantities without their worth, and an event',
    [quantitiesAlone, event],
    { view: 'CARDS', showsCharts: false },
  ],
  ['quantities alone', [quantitiesAlone, noTasks], { view: 'NOTHING' }],
  [
    'quantities that cannot be sold now',
    [quantitiesAlone, noTasks, setBlackoutOrHolidayMessage([], [], [noTransactions])],
    { view: 'CARDS', showsCharts: false },
  ],
  ...Object.entries({
    'an event to come': event,
    'an event in progress': setInProgressEventsGraphQL(events),
    'a past event': setCompletedPastEventsGraphQL(events),
    'a task': task,
    'a quote': quote,
  }).map(([name, something]): Case => [
    `${name}, but nothing of worth`,
    [worthNothing, something],
    { view: 'CARDS', showsCharts: false },
  ]),
  ['nothing of worth, before the tasks are known', [worthNothing], { view: 'LOADING' }],
  [
    'nothing of worth, before the events are known',
    [eventsRequest.requestAction(), worthNothing, noTasks],
    { view: 'LOADING' },
  ],
  [
    'nothing of worth, though the totals failed',
    [worthNothing, noTasks, portfolioTotalsRequest.errorAction('')],
    { view: 'NOTHING' },
  ],
  ...[tasksRequest, eventsRequest].map((request): Case => [
    `nothing of worth, and a failure of ${request.name}`,
    [noTasks, worthNothing, request.errorAction('')],
    { view: 'CARDS', showsCharts: false },
  ]),
  [
    'an answer that holds nothing',
    [portfolioSummaryRequest.responseAction({} as PortfolioSummary), quote, event],
    { view: 'NOTHING' },
  ],
  ['no answer at all', failures, { view: 'ERROR' }],
  ['no answer, but earlier quotes', [quote, ...failures], { view: 'CARDS', showsCharts: true }],
  ['tasks alone', [...failures, task], { view: 'CARDS', showsCharts: true }],
])('%s', (_, actions, expected) => {
  const state = actions.reduce(rootReducer, initialAppState);
  expect({
    view: selectDashboardView(state),
    showsCharts: selectShouldShowCharts(state),
  }).toMatchObject(expected);
});
