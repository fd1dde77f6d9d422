import { strings } from '../i18n/strings';
import {
  didRpcDataReceiveError,
  isRpcDataLoaded,
  isRpcDataLoading,
  isRpcDataLoadingWithoutErrors,
  isRpcDataRefreshing,
  reducerForCachedRpcGet,
  rpcGenericActionCreator,
  type RpcAction,
  type RpcData,
  type RpcDataMap,
} from './rpcData';
import type { AppAction, OwnedDispatch, RootState } from './types';
import { testLaunchData } from '../net/testService';

interface Boat {
  readonly name: string;
}

interface Harbour {
  readonly berths: number;
}

/**
 * `CachedRecords` is empty by itself; merging these two in makes the action types known to the
 * compiler.
 */
declare module './rpcData' {
  interface CachedRecords {
    TEST_BOAT: Boat;
    TEST_HARBOUR: Harbour;
  }
}

interface Slice {
  readonly boats: RpcDataMap<Boat>;
  readonly harbours: RpcDataMap<Harbour>;
}

const boat = async () => ({ name: 'Boat' });
const failing = () => Promise.reject(new Error('no answer'));

/** A store of one cache, and the entry after each step of a request. */
const cache = (launchData: typeof testLaunchData | null = testLaunchData) => {
  let slice: Slice = { boats: {}, harbours: {} };
  const steps: (RpcData<Boat> | null | undefined)[] = [];
  // Must give `TAKEN`: only then does a load overtake the earlier ones, on which the last test
  // depends.
  const dispatch = ((action: AppAction) => {
    slice = reducerForCachedRpcGet(slice, 'boats', action as RpcAction<'TEST_BOAT'>);
    steps.push(slice.boats['7']);
    return 'TAKEN';
  }) as OwnedDispatch;
  const load = (request: () => Promise<Boat>, isRefreshing = false) =>
    rpcGenericActionCreator(
      'TEST_BOAT',
      '7',
      isRefreshing,
      request,
    )(dispatch, () => ({ launch: { launchData } }) as RootState);
  return { load, steps };
};

const questions = (entry: RpcData | null | undefined) => [
  didRpcDataReceiveError(entry),
  isRpcDataLoaded(entry),
  isRpcDataLoading(entry),
  isRpcDataLoadingWithoutErrors(entry),
  isRpcDataRefreshing(entry),
];

test('the entry tells what its request is doing', async () => {
  const { load, steps } = cache();
  await load(boat);
  await load(boat, true);
  // Asked again without the refreshing flag, the entry keeps its payload and so counts as loaded
  // even while the request runs.
  await load(boat);
  // Each load adds two steps, its request and its outcome. Four loads make eight, and with null
  // and undefined in front the table has ten rows.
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

test('a failure is told in general words', async () => {
  const { load, steps } = cache();
  await load(failing);

  expect(steps.at(-1)).toMatchObject({ isError: true, errorText: strings.error_generic });
});

test('asks nothing while nobody is signed in', async () => {
  const { load, steps } = cache(null);
  await load(failing);

  // Not even the request step is there: the load ends before its first dispatch.
  expect(steps).toEqual([]);
});

// The two marked calls are checked by the compiler, which complains if either becomes valid. The
// first also runs, but the reducer copies, so `slice` is still empty for the last line; the second
// only creates a thunk that is not run.
test('a record gets into its own cache alone', () => {
  const slice: Slice = { boats: {}, harbours: {} };
  const arrival: RpcAction<'TEST_BOAT'> = {
    type: 'TEST_BOAT',
    rpcActionType: 'SUCCESS',
    key: '7',
    payload: { name: 'Boat' },
  };
  // @ts-expect-error a boat among the harbours
  reducerForCachedRpcGet(slice, 'harbours', arrival);
  // @ts-expect-error a request for boats that fills harbours
  rpcGenericActionCreator('TEST_HARBOUR', '7', false, boat);
  expect(reducerForCachedRpcGet(slice, 'boats', arrival).boats['7']?.payload?.name).toBe('Boat');
});

test('an answer that comes after a later one changes nothing', async () => {
  const { load, steps } = cache();
  let answerLate: (late: Boat) => void = () => undefined;
  // The request is called before the first wait, so `answerLate` is already set when `load`
  // returns.
  const overtaken = load(() => new Promise(resolve => (answerLate = resolve)));
  await load(boat);
  // If the first load has number n, the second has n + 1 and has put that on record, so the answer
  // to n is dropped and adds no step.
  answerLate({ name: 'Old boat' });
  await overtaken;

  expect(steps.at(-1)?.payload).toEqual({ name: 'Boat' });
});
