/*
 * Two thunks load the profile into the store: one asks the service, the other first looks whether
 * a profile is there.
 */
import { strings } from '../../core/i18n/strings';
import { log } from '../../core/log';
import { requireLaunchData } from '../../core/session/launchSlice';
import type { AppThunk } from '../../core/store/types';
import { getParticipantProfile as getProfileRequest } from './profileApi';
import { receiveError, receiveParticipantProfile, requestParticipantProfile } from './profileSlice';

/** A profile that is on its way already is not asked for again. */
export const getParticipantProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().profile.isRefreshing) {
    return;
  }
  // Must come before the await: it marks the load as running, which is what the check above relies
  // on.
  dispatch(requestParticipantProfile());
  try {
    // Inside the try, so missing launch data is reported like a failed request if
    // requireLaunchData throws.
    const profile = await getProfileRequest(requireLaunchData(getState()));
    dispatch(receiveParticipantProfile(profile));
  } catch (failure) {
    log('The profile cannot be loaded', failure);
    dispatch(receiveError(strings.error_generic));
  }
};

/**
 * Gives undefined when there is nothing to load, otherwise the promise of the load.
 */
export const getParticipantProfileIfNeeded =
  (): AppThunk<Promise<void> | undefined> => (dispatch, getState) =>
    getState().profile.profile ? undefined : dispatch(getParticipantProfile());
