/*
 * Checks chooseTransactionsView case by case. Each case starts from sources that have all loaded
 * or all failed, and replaces a few of them.
 */
import { RequestReducer, type RequestReducerState } from '../../../core/store/requestReducer';
import type { RpcData } from '../../../core/store/rpcData';
import { chooseTransactionsView, type TransactionsSources } from './transactionsView';

/**
 * Taken from the real reducer, so the fixtures below state only what sets them apart.
 */
const empty = new RequestReducer('TEST').getInitialState();
/**
 * A first load and a refresh both have isRefreshing set, and differ in whether data is there. A
 * failed request has none either.
 */
const request = {
  loading: { ...empty, isRefreshing: true },
  loaded: { ...empty, data: {} },
  refreshing: { ...empty, data: {}, isRefreshing: true },
  failed: { ...empty, error: true },
} satisfies Record<string, RequestReducerState<unknown>>;

const settled = { isLoading: false, isRefreshing: false, isError: false, errorText: '' };
const record = {
  loaded: { ...settled, payload: {} },
  failed: { ...settled, isError: true, payload: undefined },
} satisfies Record<string, RpcData>;

/**
 * A history that failed from the start has no page, so isHistoryEmpty goes with the outcome.
 * Without further word there are no retail accounts.
 */
const sources = (outcome: 'loaded' | 'failed'): TransactionsSources => ({
  records: [record[outcome], record[outcome], record[outcome]],
  requests: [request[outcome], request[outcome]],
  history: request[outcome],
  isHistoryEmpty: outcome === 'failed',
  retailAccounts: undefined,
});

/**
 * The last member is spread over the sources and replaces whole fields: with records: [undefined]
 * one record is left, not three.
 */
type Case = [
  name: string,
  view: ReturnType<typeof chooseTransactionsView>,
  outcome: 'loaded' | 'failed',
  but?: Partial<TransactionsSources>,
];

// Waiting is tested before failure, so one record to come gives LOADING though all else failed. A
// later page is not waited for, but its failure counts: LOADED while it is on its way,
// PARTLY_FAILED after. The accounts are waited for, yet their failure is not counted: alone it
// leaves LOADED. When all else has failed, loaded accounts give ERROR and failed ones
// PARTLY_FAILED.
test.each<Case>([
  ['all there', 'LOADED', 'loaded'],
  ['a record to come', 'LOADING', 'loaded', { records: [record.loaded, undefined] }],
  ['a record that was dropped', 'LOADING', 'loaded', { records: [null, record.loaded] }],
  ['a list that is refreshed', 'LOADING', 'loaded', { requests: [request.refreshing] }],
  [
    'the first page to come',
    'LOADING',
    'loaded',
    { history: request.loading, isHistoryEmpty: true },
  ],
  ['a later page to come', 'LOADED', 'loaded', { history: request.loading }],
  ['a later page that failed', 'PARTLY_FAILED', 'loaded', { history: request.failed }],
  ['a failure, and a record to come', 'LOADING', 'failed', { records: [undefined] }],
  ['all failed', 'ERROR', 'failed'],
  ['all failed but one', 'PARTLY_FAILED', 'failed', { requests: [request.loaded, request.failed] }],
  ['all failed but the accounts', 'ERROR', 'failed', { retailAccounts: request.loaded }],
  ['all failed, the accounts too', 'PARTLY_FAILED', 'failed', { retailAccounts: request.failed }],
  ['the accounts to come', 'LOADING', 'loaded', { retailAccounts: request.loading }],
  ['the accounts alone failed', 'LOADED', 'loaded', { retailAccounts: request.failed }],
])('%s: %s', (_, view, outcome, but = {}) => {
  expect(chooseTransactionsView({ ...sources(outcome), ...but })).toBe(view);
});
