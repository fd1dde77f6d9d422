import { strings } from '../i18n/strings';
import { readRecord } from '../net/requests';
import type { OvPtpLaunchData } from '../session/launchData';
import type { AppAction, AppDispatch, AppThunk, RootState } from './types';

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

export type RpcAction<Type extends string = string> = AppAction & {
  readonly type: Type;
  readonly key: string;
} & (
    | { readonly rpcActionType: typeof REQUEST; readonly isRefreshing: boolean }
    | { readonly rpcActionType: typeof SUCCESS; readonly payload: unknown }
    | { readonly rpcActionType: typeof FAILURE; readonly errorText: string }
  );

const nextEntry = (entry: RpcData | null | undefined, action: RpcAction): RpcData => {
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
export const reducerForCachedRpcGet = <State extends object>(
  state: State,
  mapName: keyof State,
  action: RpcAction,
): State => {
  const map = state[mapName] as RpcDataMap;
  return { ...state, [mapName]: { ...map, [action.key]: nextEntry(map[action.key], action) } };
};

/** A request of a feature that answers with a record. */
type RpcFunction<Args extends readonly unknown[]> = (
  launchData: OvPtpLaunchData,
  ...args: Args
) => Promise<Response>;

export const rpcGenericActionCreatorInner = async <Args extends readonly unknown[]>(
  dispatch: AppDispatch,
  _getState: () => RootState,
  type: string,
  key: string,
  isRefreshing: boolean,
  apiFunction: RpcFunction<Args>,
  launchData: OvPtpLaunchData | null | undefined,
  ...args: Args
): Promise<void> => {
  if (!launchData) {
    return;
  }
  dispatch<RpcAction>({ type, rpcActionType: REQUEST, key, isRefreshing });
  try {
    const response = await apiFunction(launchData, ...args);
    const payload = await readRecord(response);
    dispatch<RpcAction>({ type, rpcActionType: SUCCESS, key, payload });
  } catch {
    dispatch<RpcAction>({
      type,
      rpcActionType: FAILURE,
      key,
      errorText: strings.error_generic,
    });
  }
};

/** Fetches one record into its slice's cache; who waits for it watches the cache. */
export const rpcGenericActionCreator =
  <Args extends readonly unknown[]>(
    type: string,
    key: string,
    isRefreshing: boolean,
    apiFunction: RpcFunction<Args>,
    ...args: Args
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    rpcGenericActionCreatorInner(
      dispatch,
      getState,
      type,
      key,
      isRefreshing,
      apiFunction,
      getState().launch.launchData,
      ...args,
    );

type Entry = RpcData | null | undefined;

const hasPayload = (entry: RpcData) => entry.payload !== undefined && entry.payload !== null;

export const didRpcDataReceiveError = (entry: Entry) => !!entry && entry.isError;

export const isRpcDataLoaded = (entry: Entry) =>
  !!entry && hasPayload(entry) && !entry.isRefreshing;

export const isRpcDataLoading = (entry: Entry) => !isRpcDataLoaded(entry);

export const isRpcDataLoadingWithoutErrors = (entry: Entry) =>
  isRpcDataLoading(entry) && !didRpcDataReceiveError(entry);

export const isRpcDataRefreshing = (entry: Entry) => !!entry && entry.isRefreshing;
