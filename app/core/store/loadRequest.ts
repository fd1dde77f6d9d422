import { strings } from '../i18n/strings';
import { log } from '../net/requests';
import type { OvPtpLaunchData } from '../session/launchData';
import { requireLaunchData } from '../session/launchSlice';
import {
  shouldRequestReducerRefresh,
  type RequestReducer,
  type RequestReducerState,
} from './requestReducer';
import type { AppThunk, RootState } from './types';

/**
 * What a slice shows until the answer comes: what it held, marked as refreshing; nothing, since that
 * was about something else; or what it held, without a sign of the load.
 */
export type LoadManner = 'refresh' | 'afresh' | 'silently';

/** The latest load of each slice that is filled afresh. */
const latestLoads = new WeakMap<object, symbol>();

/** Nothing that is on its way to the slice is wanted any more. */
export const emptyRequest =
  (slice: Pick<RequestReducer, 'name' | 'resetAction'>): AppThunk =>
  dispatch => {
    latestLoads.set(slice, Symbol(slice.name));
    dispatch(slice.resetAction());
  };

/** Tells an answer, once it is there, whether its slice wants it no more. */
export const overtakingOf = (slice: object): (() => boolean) => {
  const load = latestLoads.get(slice);
  return () => latestLoads.get(slice) !== load;
};

/**
 * Fills a request's slice with what the service answers about the account in view, and gives it;
 * after a failure nothing. A load that another one, afresh, has overtaken changes nothing any more.
 */
export const loadRequest =
  <Data>(
    slice: RequestReducer<Data>,
    request: (launchData: OvPtpLaunchData, employeePK: string) => Promise<NoInfer<Data>>,
    manner: LoadManner = 'refresh',
  ): AppThunk<Promise<Data | undefined>> =>
  async (dispatch, getState) => {
    if (manner === 'afresh') {
      dispatch(emptyRequest(slice));
    }
    const isOvertaken = overtakingOf(slice);
    if (manner !== 'silently') {
      dispatch(slice.requestAction());
    }
    try {
      const state = getState();
      const data = await request(requireLaunchData(state), state.ptp.employeePK);
      if (isOvertaken()) {
        return undefined;
      }
      // What no reducer can take is a failure; to another account it is neither.
      const isStored = dispatch(slice.responseAction(data));
      const hasFailed = !isStored && dispatch(slice.errorAction(strings.error_generic));
      return hasFailed ? undefined : data;
    } catch (failure) {
      log(`${slice.name} cannot be loaded`, failure);
      if (!isOvertaken()) {
        dispatch(slice.errorAction(strings.error_generic));
      }
      return undefined;
    }
  };

/** Runs a load when its slice is empty and nothing is on its way to it. */
export const loadIfNeeded =
  (
    select: (state: RootState) => RequestReducerState<unknown>,
    load: () => AppThunk<Promise<unknown>>,
  ): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) =>
    shouldRequestReducerRefresh(select(getState())) ? dispatch(load()) : undefined;
