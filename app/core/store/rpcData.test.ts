import { strings } from '../i18n/strings';
import { testLaunchData } from '../net/testService';
import {
  didRpcDataReceiveError,
  isRpcDataLoaded,
  isRpcDataLoading,
  isRpcDataLoadingWithoutErrors,
  isRpcDataRefreshing,
  reducerForCachedRpcGet,
  rpcGenericActionCreatorInner,
  type RpcAction,
  type RpcData,
  type RpcDataMap,
} from './rpcData';
import type { AppAction, AppDispatch } from './types';

interface Slice {
  readonly grants: RpcDataMap;
}

/** A store of one cache, and the entry after each step of a request. */
const cache = () => {
  let slice: Slice = { grants: {} };
  const steps: (RpcData | null | undefined)[] = [];
  const dispatch = ((action: AppAction) => {
    slice = reducerForCachedRpcGet(slice, 'grants', action as RpcAction);
    steps.push(slice.grants['7']);
    return action;
  }) as AppDispatch;
  const load = (
    answer: () => Promise<Response>,
    isRefreshing = false,
    data: typeof testLaunchData | null = testLaunchData,
  ) => rpcGenericActionCreatorInner(dispatch, jest.fn(), 'GRANT', '7', isRefreshing, answer, data);
  return { load, steps };
};

const answering = (body: string) => () => Promise.resolve(new Response(body));
const failing = () => Promise.reject(new Error('no answer'));

const questions = (entry: RpcData | null | undefined) => [
  didRpcDataReceiveError(entry),
  isRpcDataLoaded(entry),
  isRpcDataLoading(entry),
  isRpcDataLoadingWithoutErrors(entry),
  isRpcDataRefreshing(entry),
];

test('the entry tells what its request is doing', async () => {
  const { load, steps } = cache();
  await load(answering('{"name":"Grant"}'));
  await load(answering('{"name":"Grant"}'), true);
  await load(answering('{"name":"Grant"}'));
  await load(failing);

  // [error, loaded, loading, loading without errors, refreshing]
  expect([null, undefined, ...steps].map(questions)).toEqual([
    [false, false, true, true, false],
    [false, false, true, true, false],
    [false, false, true, true, false],
    [false, true, false, false, false],
    [false, false, true, true, true],
    [false, true, false, false, false],
    [false, true, false, false, false],
    [false, true, false, false, false],
    [false, true, false, false, false],
    [true, false, true, false, false],
  ]);
});

test.each([
  ['no answer', failing],
  ['an answer that is not JSON', answering('<html>')],
])('%s is told in general words', async (_, answer) => {
  const { load, steps } = cache();
  await load(answer);

  expect(steps.at(-1)).toMatchObject({ isError: true, errorText: strings.error_generic });
});

test('asks nothing while nobody is signed in', async () => {
  const { load, steps } = cache();
  await load(failing, false, null);

  expect(steps).toEqual([]);
});
