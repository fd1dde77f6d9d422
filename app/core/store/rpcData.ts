import { strings } from '../i18n/strings';
import { log } from '../log';
import type { OvPtpLaunchData } from '../session/launchData';
import { selectLaunchData } from '../session/launchSlice';
import { beginLoad } from './latestAnswers';
import type { AppAction, AppThunk } from './types';

/**
 * The record that each cached request answers with, by the type of its action. Each slice adds its
 * own, so that neither a request nor a reducer can put it in the cache of another:
 *
 *   declare module '../core/store/rpcData' {
 *     interface CachedRecords { [RPC_GRANT_DETAIL]: GrantDetail }
 *   }
 */
export interface CachedRecords {}

/** One record of the service, kept under its key. */
export interface RpcData<Payload = unknown> {
  readonly isLoading: boolean;
  readonly isRefreshing: boolean;
  readonly isError: boolean;
  readonly errorText: string;
  /** Null while it is asked for the first time, absent after a failure. */
  readonly payload: Payload | null | undefined;
}

/** An entry set to null is fetched again by the next view that needs it. */
export type RpcDataMap<Payload = unknown> = Readonly<Record<string, RpcData<Payload> | null>>;

export const REQUEST = 'REQUEST';
export const SUCCESS = 'SUCCESS';
export const FAILURE = 'FAILURE';

export type RpcAction<Type extends keyof CachedRecords = keyof CachedRecords> = AppAction & {
  readonly type: Type;
  readonly key: string;
} & (
    | { readonly rpcActionType: typeof REQUEST; readonly isRefreshing: boolean }
    | { readonly rpcActionType: typeof SUCCESS; readonly payload: CachedRecords[Type] }
    | { readonly rpcActionType: typeof FAILURE; readonly errorText: string }
  );

const nextEntry = <Type extends keyof CachedRecords>(
  entry: RpcData<CachedRecords[Type]> | null | undefined,
  action: RpcAction<Type>,
): RpcData<CachedRecords[Type]> => {
  const settled = { isLoading: false, isRefreshing: false, isError: false, errorText: '' };
  switch (action.rpcActionType) {
    case REQUEST:
      return {
        ...settled,
        isLoading: true,
        isRefreshing: action.isRefreshing,
        payload: entry ? entry.payload : null,
      };
    case SUCCESS:
      return { ...settled, payload: action.payload };
    case FAILURE:
      return { ...settled, isError: true, errorText: action.errorText, payload: undefined };
  }
};

/** The slice after one step of a cached request: only the entry of the action's key is replaced. */
export const reducerForCachedRpcGet = <
  Type extends keyof CachedRecords,
  MapName extends string,
  State extends { readonly [Name in MapName]: RpcDataMap<CachedRecords[Type]> },
>(
  state: State,
  mapName: MapName,
  action: RpcAction<Type>,
): State => {
  const map: RpcDataMap<CachedRecords[Type]> = state[mapName];
  return { ...state, [mapName]: { ...map, [action.key]: nextEntry(map[action.key], action) } };
};

/**
 * Fetches one record into its slice's cache; who waits for it watches the cache. An answer that
 * comes after a later load has begun changes nothing.
 */
export const rpcGenericActionCreator =
  <Type extends keyof CachedRecords, Args extends readonly unknown[]>(
    type: Type,
    key: string,
    isRefreshing: boolean,
    request: (launchData: OvPtpLaunchData, ...args: Args) => Promise<CachedRecords[Type]>,
    ...args: Args
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return;
    }
    const record = `${type} ${key}`;
    const load = beginLoad(record);
    const settle = (action: RpcAction<Type>) => {
      if (!load.isOvertaken() && dispatch(action) === 'TAKEN') {
        load.overtakeOthers();
      }
    };
    // One that nobody is to see leaves the others on their way until it has an answer.
    settle({ type, rpcActionType: REQUEST, key, isRefreshing, isSignOfLoad: true });
    try {
      const payload = await request(launchData, ...args);
      settle({ type, rpcActionType: SUCCESS, key, payload });
    } catch (failure) {
      log(`${record} cannot be loaded`, failure);
      settle({
        type,
        rpcActionType: FAILURE,
        key,
        errorText: strings.error_generic,
        isSignOfLoad: true,
      });
    }
  };

/** The loader of records that are asked for by their key alone. */
export const loaderByKey =
  <Type extends keyof CachedRecords>(
    type: Type,
    request: (launchData: OvPtpLaunchData, key: string) => Promise<CachedRecords[Type]>,
  ) =>
  (key: string, isRefreshing = false): AppThunk<Promise<void>> =>
    rpcGenericActionCreator(type, key, isRefreshing, request, key);

type Entry = RpcData | null | undefined;

const hasPayload = (entry: RpcData) => entry.payload !== undefined && entry.payload !== null;

export const didRpcDataReceiveError = (entry: Entry) => !!entry && entry.isError;

export const isRpcDataLoaded = (entry: Entry) =>
  !!entry && hasPayload(entry) && !entry.isRefreshing;

export const isRpcDataLoading = (entry: Entry) => !isRpcDataLoaded(entry);

export const isRpcDataLoadingWithoutErrors = (entry: Entry) =>
  isRpcDataLoading(entry) && !didRpcDataReceiveError(entry);

export const isRpcDataRefreshing = (entry: Entry) => !!entry && entry.isRefreshing;
