import { strings } from '../i18n/strings';
import { log } from '../log';
import { isOutcomeUnknown, isUnsuccessfulResponse } from '../net/requests';
import type { OvPtpLaunchData } from '../session/launchData';
import { requireLaunchData } from '../session/launchSlice';
import type { RequestReducer } from './requestReducer';
import type { AppThunk } from './types';
import { doubt } from './unknownOutcomes';
import { loadUnseen } from './unseenLoads';

/** Why the service did not do it, in words for the participant. */
export class RefusedChange extends Error {}

/** What to tell of a change that was not made. */
export const reasonOf = (failure: unknown, otherwise = strings.error_generic): string =>
  (failure instanceof RefusedChange && failure.message) || otherwise;

/**
 * Whether the service has decided against it: the participant may have come too late, and the app must
 * not go on offering it. One that is out of order refuses nothing; what is shown then had better stay.
 */
export const isRefusal = (failure: unknown): boolean =>
  failure instanceof RefusedChange ||
  (isUnsuccessfulResponse(failure) && failure.response.status < 500);

interface Change<Outcome> {
  /**
   * Holds true once it was made, or may have been: from then on nobody can cancel it, also when the next
   * try is refused.
   */
  readonly slice?: RequestReducer<boolean>;
  readonly send: (launchData: OvPtpLaunchData) => Promise<Outcome>;
  /** Loads afresh what it changes. */
  readonly loadAfterwards?: AppThunk;
  /** What a refusal or a failure is told by. */
  readonly onFailure: (failure: unknown) => Outcome;
}

/**
 * Sends what the participant has decided. After a refusal all is loaded afresh too: they may have come
 * too late. So it is, unseen, where the service may have done it before it failed, and again and again
 * where its answer is missing; that failure goes on to `useSubmission`, which tells so.
 */
export const submitChange =
  <Outcome>({
    slice,
    send,
    loadAfterwards = () => {},
    onFailure,
  }: Change<Outcome>): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const rememberAsMade = () => slice && dispatch(slice.responseAction(true));
    try {
      const outcome = await send(requireLaunchData(getState()));
      rememberAsMade();
      dispatch(loadAfterwards);
      return outcome;
    } catch (failure) {
      if (isOutcomeUnknown(failure)) {
        rememberAsMade();
        dispatch(doubt(loadAfterwards));
        throw failure;
      }
      if (isRefusal(failure)) {
        dispatch(loadAfterwards);
      } else if (isUnsuccessfulResponse(failure)) {
        loadUnseen(() => dispatch(loadAfterwards));
      }
      log('A change was not made', failure);
      return onFailure(failure);
    }
  };
