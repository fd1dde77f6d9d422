import { strings } from '../i18n/strings';
import { log } from '../log';
import type { OvPtpLaunchData } from '../session/launchData';
import { requireLaunchData } from '../session/launchSlice';
import { beginLoad } from './latestAnswers';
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
type LoadManner = 'refresh' | 'afresh' | 'silently';

/** Nothing that is on its way to the slice is wanted any more. */
export const emptyRequest =
  (slice: Pick<RequestReducer, 'resetAction'>): AppThunk =>
  dispatch => {
    if (dispatch({ ...slice.resetAction(), isSignOfLoad: true }) === 'TAKEN') {
      beginLoad(slice).overtakeOthers();
    }
  };

/**
 * Fills a request's slice with what the service answers about the account in view, and gives it;
 * after a failure nothing. A load that a later one has overtaken changes nothing any more.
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
    const load = beginLoad(slice);
    if (manner !== 'silently') {
      dispatch(slice.requestAction());
    }
    try {
      const state = getState();
      const data = await request(requireLaunchData(state), state.ptp.employeePK);
      if (load.isOvertaken()) {
        return undefined;
      }
      if (dispatch(slice.responseAction(data)) === 'FAILED') {
        throw new Error('The answer is damaged');
      }
      load.overtakeOthers();
      return data;
    } catch (failure) {
      log(`${slice.name} cannot be loaded`, failure);
      if (!load.isOvertaken()) {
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
