/*
 * Runs the load actions of the dashboard against a test service and checks what is asked for, in
 * which order, and what ends up in the store. Every kind of request has a usual answer; serve
 * swaps some for a failure, another answer or a promise that a test resolves later. With such
 * promises a load is left hanging while the account, the currency or the state changes, and the
 * old answer must then leave the newer state alone. settle lets pending work run where an action
 * is not awaited.
 */
import { brandConfiguration } from '../core/brand/brandConfiguration';
import { strings } from '../core/i18n/strings';
import { json, settle, signIn, startTestService, testLaunchData } from '../core/net/testService';
import { setPtp } from '../core/session/ptpSlice';
import type { AppThunk } from '../core/store/types';
import { toJsonMoney } from '../core/values/money';
import { getOvPtpApiNotifications } from '../messages/notificationsActions';
import { setDisplayCurrency } from '../portfolio/portfolioActions';
import { getPortfolioTotals } from '../portfolio/portfolioTotalsActions';
import { createAppStore } from '../start/appStore';
import { createTestStore, testAccount } from '../start/testStore';
import { selectBlackoutOrHolidayMessage } from './banner/blackoutOrHolidaySlice';
import {
  dashboardChartsData,
  getDashboardData,
  getDashboardDataIfNeeded,
  resetDashboardData,
} from './dashboardActions';
import { selectDoChartsHaveErrors } from './dashboardView';
import { getEventsFromGraphQL } from './events/eventsActions';
import { setInProgressEventsGraphQL } from './events/eventsSlice';

const eur = (amount: string) => toJsonMoney(amount, 'EUR');

const event = { title: 'Vest', details: '10 units vested', date: '2024-05-03' };
const units = {
  typeName: 'Units',
  modellingCategory: 'AWARD',
  availableValue: '40 EUR',
  futureData: [{ year: 2027, monthIndex: 1, value: '60 EUR' }],
};
const answers = {
  summary: {
    ptpSummaryConfigType: 'VALUE_QUANTITY',
    simpleFundInfos: [{ fundPK: '1', longName: 'Larkmoor' }],
    shortQuotes: [{ fundPK: '1', fmv: true, last: eur('5') }],
  },
  yearly: { valueCurrency: 'EUR', securities: [{ stockBaseTypeName: 'Common', total: {} }] },
  model: { data: { portfolioModelling: { portfolioData: [units] } } },
  totals: { data: { portfolio: { availableValue: eur('40'), totalValue: eur('100') } } },
  events: { data: { events: { inProgressEvents: [], upcomingEvents: [event], pastEvents: [] } } },
  notifications: { notifications: [], blackouts: [], holidays: [] },
  tasks: { data: [] },
};
type Kind = keyof typeof answers;

/** What tells the requests apart. */
const marks: Readonly<Record<Kind, string>> = {
  summary: 'portfolioSummary/',
  yearly: '/yearly-summary',
  model: 'portfolioModelling {',
  totals: 'portfolio {',
  events: 'events {',
  notifications: '/notifications',
  tasks: '/tasks',
};
const kinds = Object.keys(answers) as Kind[];

/** Answers as usual, except where the test says otherwise, and lists what was asked for. */
const serve = (others: Partial<Record<Kind, unknown>> = {}) => {
  const asked: Kind[] = [];
  const { requests } = startTestService(async ({ path, body = '' }) => {
    // The first mark found in path or body decides; a request without a mark is counted as tasks.
    const kind = kinds.find(one => `${path} ${body}`.includes(marks[one])) ?? 'tasks';
    asked.push(kind);
    // Through in, a kind set to undefined differs from one that is not mentioned: the first gets
    // status 500, the second its usual answer. Awaiting lets a test hand in a promise and so hold
    // the answer back.
    const answer = await (kind in others ? others[kind] : answers[kind]);
    return answer ? json(200, answer) : json(500);
  });
  return { asked, requests };
};

const createStore = () => {
  signIn();
  const store = createTestStore();
  // The currency is set for account '1', which is why the path of the summary ends in 1/EUR below.
  store.dispatch(setDisplayCurrency('1', 'EUR'));
  return store;
};

// Puts back the feature flag that one test replaces.
afterEach(() => jest.restoreAllMocks());

test('the charts are loaded one request after the other, in the display currency', async () => {
  const { asked, requests } = serve();
  const store = createStore();
  await store.dispatch(dashboardChartsData());

  expect(asked).toEqual(['summary', 'model', 'totals']);
  expect(requests[0]?.path).toBe('ov-ptpapi/v1/portfolio/portfolioSummary/1/EUR');
  expect(requests[1]?.body).toContain('"variables":{"displayCurrency":"EUR"}');
  expect(requests[2]?.body).toContain('"variables":{"cumulative":true}');
  const { dashboard, portfolioSegments } = store.getState();
  expect(dashboard.heroValue).toEqual({
    displayedTitle: 'Total Portfolio Value',
    displayedValue: eur('100'),
    defaultValue: eur('100'),
  });
  expect(dashboard.quotes.fmvQuotes).toMatchObject([{ fundName: 'Larkmoor' }]);
  // Today and the total: the usual answer has no years.
  expect(dashboard.yearlyBreakdown.columns).toHaveLength(2);
  expect(dashboard.portfolioBreakdown.stackedLabels).toEqual(['Units']);
  expect(portfolioSegments.portfolioSegments).toMatchObject([{ value: eur('40') }]);
});

test('without the portfolio model both bar charts come from the yearly summary', async () => {
  jest.replaceProperty(brandConfiguration().featureFlags, 'useGqlForBarCharts', false);
  const { asked } = serve();
  const store = createStore();
  await store.dispatch(dashboardChartsData());

  expect(asked).toEqual(['summary', 'yearly', 'totals']);
  const { yearlyBreakdown, portfolioBreakdown } = store.getState().dashboard;
  expect(yearlyBreakdown.columns).toHaveLength(2);
  // The security has an empty total, which is enough to give it a label.
  expect(portfolioBreakdown.stackedLabels).toEqual(['Common']);
});

const quantityOnly = { ...answers.summary, ptpSummaryConfigType: 'QUANTITY_ONLY' };
/**
 * Answers with status 200; it is the missing amount that makes the totals fail.
 */
const noAmount = { data: { portfolio: { totalValue: { amount: null, currency: 'EUR' } } } };
/**
 * Carries the usual data beside the errors and still counts as a failure.
 */
const errors = { ...answers.model, errors: [{ message: 'No model' }] };

// A summary that fails or has quantities only ends the load: nothing is asked for after it. A
// model that fails does not: the totals are still loaded, and the hero value and the quotes are
// there.
test.each<[string, Partial<Record<Kind, unknown>>, object]>([
  ['a summary that fails', { summary: undefined }, { last: 'summary', error: 'summary' }],
  ['a summary of quantities only', { summary: quantityOnly }, { last: 'summary' }],
  [
    'a model that fails',
    { model: errors },
    { last: 'totals', error: 'model', hasHero: true, hasQuotes: true },
  ],
  [
    'totals without an amount',
    { totals: noAmount },
    { last: 'totals', error: 'totals', hasQuotes: true },
  ],
])('%s', async (_, others, expected) => {
  const { asked } = serve(others);
  const store = createStore();
  await store.dispatch(dashboardChartsData());

  const { dashboard, portfolioModel, portfolioTotals } = store.getState();
  const requests = {
    summary: dashboard.rawData.portfolioSummary,
    model: portfolioModel,
    totals: portfolioTotals,
  };
  // toEqual passes over properties that are undefined, so a case lists just what it expects to be
  // present.
  expect({
    last: asked.at(-1),
    error: Object.entries(requests).find(([, { error }]) => error)?.[0],
    hasHero: dashboard.heroValue.displayedTitle !== '' || undefined,
    hasQuotes: dashboard.quotes.fmvQuotes.length > 0 || undefined,
  }).toEqual(expected);
  // In all four cases this chart stays empty, even where the model or the totals did arrive.
  expect(dashboard.yearlyBreakdown.columns).toEqual([]);
});

test('totals that only the portfolio tab could load fill the charts, too', async () => {
  serve({ totals: undefined });
  const store = createStore();
  await store.dispatch(dashboardChartsData());
  serve();
  // No second load of the charts follows: the totals from the tab have to be enough to fill them.
  await store.dispatch(getPortfolioTotals());

  const { heroValue, yearlyBreakdown, portfolioBreakdown } = store.getState().dashboard;
  expect(heroValue.displayedValue).toEqual(eur('100'));
  expect(yearlyBreakdown.columns).toHaveLength(2);
  expect(portfolioBreakdown.stackedLabels).toEqual(['Units']);
});

test('totals that the portfolio tab asked for later may come first', async () => {
  let answerLate = () => {};
  // A promise calls its function at once, so answerLate is already replaced when serve returns.
  serve({ totals: new Promise(resolve => (answerLate = () => resolve(answers.totals))) });
  const store = createStore();
  const loaded = store.dispatch(dashboardChartsData());
  // Brings the load as far as its request for the totals, which stays open.
  await settle();
  serve();
  await store.dispatch(getPortfolioTotals());
  answerLate();
  await loaded;
  expect(store.getState().dashboard.heroValue.displayedValue).toEqual(eur('100'));
});

test('a load without totals leaves no value of the load before', async () => {
  serve();
  const store = createStore();
  await store.dispatch(dashboardChartsData());
  serve({ totals: undefined });
  await store.dispatch(dashboardChartsData());
  // The first load went well, so the error has to come from the second.
  expect(selectDoChartsHaveErrors(store.getState())).toBe(true);
});

test('events come by their kind, as of today; a failure leaves those of the last load', async () => {
  const store = createStore();
  const [inProgressEvents, upcomingEvents, pastEvents] = ['Order', 'Vest', 'Sale'].map(title => [
    { ...event, title },
  ]);
  const events = { inProgressEvents, upcomingEvents, pastEvents };
  const { requests } = serve({ events: { data: { events } } });
  await store.dispatch(getEventsFromGraphQL(testLaunchData, '1'));
  const { dashboard } = store.getState();
  expect(requests[0]?.body).toMatch(/"variables":{"currentDate":"\d{4}-\d\d-\d\dT/);
  expect(dashboard.rawData.events.data).toBeDefined();
  expect(dashboard).toMatchObject({
    inProgressEvents: [{ title: 'Order', eventType: 'IN_PROGRESS' }],
    futureEvents: [{ title: 'Vest', eventType: 'UPCOMING' }],
    pastEvents: [{ title: 'Sale', eventType: 'PAST' }],
  });

  // The usual events come along with the errors, so taking them over would show as a new list.
  serve({ events: { ...answers.events, errors: [{ message: 'No events' }] } });
  await store.dispatch(getEventsFromGraphQL(testLaunchData, '1'));
  expect(store.getState().dashboard.rawData.events.error).toBe(true);
  expect(store.getState().dashboard.futureEvents).toBe(dashboard.futureEvents);
});

test('a load brings everything, and is not started twice; a refresh brings it anew', async () => {
  const { asked } = serve();
  const store = createStore();
  // Two starts without a pause: the second finds the first under way, so the summary is asked for
  // once.
  store.dispatch(getDashboardDataIfNeeded());
  store.dispatch(getDashboardData());
  await settle();
  store.dispatch(getDashboardDataIfNeeded());
  await settle();

  const everything = new Set(kinds.filter(kind => kind !== 'yearly'));
  expect(asked.filter(kind => kind === 'summary')).toHaveLength(1);
  // splice(0) returns the list and empties it, so the check after the refresh sees the refresh
  // alone. Sets leave order and repeats out of the comparison.
  expect(new Set(asked.splice(0))).toEqual(everything);

  store.dispatch(getDashboardData());
  await settle();
  expect(new Set(asked)).toEqual(everything);
  expect(store.getState().dashboard.rawData.events.isRefreshing).toBe(false);
});

test.each<[string, AppThunk, string]>([
  ['account', dispatch => dispatch(setPtp(testAccount({ employeePK: '2' }))), '2'],
  ['display currency', dispatch => dispatch(setDisplayCurrency('1', 'USD')), '1/USD'],
])(
  'another %s is loaded at once, whatever the load before it still brings',
  async (_, change, path) => {
    let answerFirst: (summary: unknown) => void = () => {};
    // Has no quotes, so it would empty fmvQuotes if it were taken over.
    const late = { ...answers.summary, shortQuotes: [] };
    serve({ summary: new Promise(resolve => (answerFirst = resolve)) });
    const store = createStore();
    store.dispatch(getDashboardData());
    await settle();

    const { asked, requests } = serve();
    // The first load is still waiting for its summary, and the new one must start all the same.
    store.dispatch(change);
    store.dispatch(getDashboardData());
    await settle();
    // For another account the path ends in the key alone, as the display currency was set for
    // account '1'; for another currency it ends in 1/USD.
    expect(requests.some(request => request.path.endsWith(`/portfolioSummary/${path}`))).toBe(true);
    const loaded = store.getState().dashboard;
    const count = asked.length;

    answerFirst(late);
    await settle();
    // The state has to be the same object: the late summary changes nothing, and the count below
    // shows that it sets off no further requests.
    expect(store.getState().dashboard).toBe(loaded);
    expect(loaded.quotes.fmvQuotes).toHaveLength(1);
    expect(asked).toHaveLength(count);
  },
);

test('what was on its way before something was done never replaces what came after it', async () => {
  const late: (() => void)[] = [];
  const answerLate = (answer: unknown) =>
    new Promise<unknown>(resolve => late.push(() => resolve(answer)));
  // The late answers differ from the usual ones, for instance no upcoming events or a total of 1,
  // so that taking them over would show.
  serve({
    events: answerLate({ data: { events: { ...answers.events.data.events, upcomingEvents: [] } } }),
    notifications: answerLate({ ...answers.notifications, blackouts: [{}] }),
    tasks: answerLate({ data: [{}] }),
    totals: answerLate({ data: { portfolio: { totalValue: eur('1') } } }),
  });
  const store = createStore();
  store.dispatch(getDashboardData());
  void store.dispatch(getPortfolioTotals());
  await settle();

  serve();
  store.dispatch(resetDashboardData());
  store.dispatch(getDashboardData());
  await settle();
  const loaded = store.getState();

  late.forEach(answer => answer());
  await settle();
  expect(store.getState().dashboard).toBe(loaded.dashboard);
  expect(store.getState().notifications.rawData).toBe(loaded.notifications.rawData);
  expect(store.getState().portfolioTotals).toBe(loaded.portfolioTotals);
  // Shows that the second load did bring events, so the comparison above is not between empty
  // lists.
  expect(loaded.dashboard.futureEvents).toHaveLength(1);
});

test('a summary that was on its way before something was done is no load after it', async () => {
  let answerLate: (summary: unknown) => void = () => {};
  serve({ summary: new Promise(resolve => (answerLate = resolve)) });
  const store = createStore();
  store.dispatch(getDashboardData());
  await settle();
  // The reset comes while the summary is on its way, so its arrival must not mark the dashboard as
  // loaded.
  store.dispatch(resetDashboardData());
  answerLate(answers.summary);
  await settle();

  const { asked } = serve();
  store.dispatch(getDashboardDataIfNeeded());
  await settle();
  expect(asked).toContain('events');
});

test('with nobody signed in only the summary fails', () => {
  // Nobody has called signIn for this store. The checks follow without waiting, so the error has
  // to be set during the dispatch.
  const store = createAppStore();
  const before = store.getState();
  store.dispatch(getDashboardData());
  const { portfolioSummary, events } = store.getState().dashboard.rawData;
  expect(portfolioSummary.error).toBe(true);
  // The events have not even begun to load: their state is the same object as before.
  expect(events).toBe(before.dashboard.rawData.events);
});

test('a reset keeps what the next load replaces anyway', async () => {
  serve();
  const store = createStore();
  const initial = store.getState();
  store.dispatch(getDashboardData());
  await settle();
  // The usual answer has none in progress, and an empty list would not tell kept from reset.
  store.dispatch(setInProgressEventsGraphQL([event]));
  const loaded = store.getState();
  store.dispatch(resetDashboardData());

  const state = store.getState();
  // Outside the dashboard the loaded state stays, except for the three named parts; inside it is
  // the other way round: everything goes back to its initial value except the four named parts.
  expect(state).toEqual({
    ...loaded,
    portfolioTotals: initial.portfolioTotals,
    notifications: initial.notifications,
    messages: initial.messages,
    dashboard: {
      ...initial.dashboard,
      inProgressEvents: loaded.dashboard.inProgressEvents,
      futureEvents: loaded.dashboard.futureEvents,
      yearlyBreakdown: loaded.dashboard.yearlyBreakdown,
      portfolioBreakdown: loaded.dashboard.portfolioBreakdown,
    },
  });
  expect(loaded.dashboard.futureEvents).toHaveLength(1);
});

test('the banner follows the notices, whoever loads them', async () => {
  serve({ notifications: { notifications: [{ type: 'NO_TRANSACTION_ALLOWED', id: 'x' }] } });
  const store = createStore();
  // No load of the dashboard takes place: the notices alone have to set the banner.
  await store.dispatch(getOvPtpApiNotifications());
  expect(selectBlackoutOrHolidayMessage(store.getState())).toBe(
    strings.notification_important_no_transaction_allowed_header,
  );
});
