/*
 * Keeps the participant's profile together with the progress of its loading. A request raises
 * `isRefreshing`, and either the profile or an error text ends it. The reducer starts each step
 * from fixed flags, so no error text outlives the next request.
 */
import type { ParticipantProfile } from './profileApi';

export interface ParticipantProfileState {
  /** The last one that came: a failure leaves it. */
  readonly profile: ParticipantProfile | undefined;
  readonly isRefreshing: boolean;
  readonly error: boolean;
  readonly errorText: string;
}

export const initialProfileState: ParticipantProfileState = {
  profile: undefined,
  isRefreshing: false,
  error: false,
  errorText: '',
};

export const requestParticipantProfile = () =>
  ({ type: 'REQUEST_PARTICIPANT_PROFILE', isSignOfLoad: true }) as const;

export const receiveParticipantProfile = (payload: ParticipantProfile) =>
  ({ type: 'RECEIVE_PARTICIPANT_PROFILE', payload }) as const;

export const receiveError = (payload: string) =>
  ({ type: 'PARTICIPANT_PROFILE_ERROR', payload, isSignOfLoad: true }) as const;

/**
 * The creators return `as const`, so `type` stays a literal and the switch below knows `payload`
 * as a profile in one case and a string in the other.
 */
type ProfileAction = ReturnType<
  typeof requestParticipantProfile | typeof receiveParticipantProfile | typeof receiveError
>;

export const ParticipantProfileReducer = (
  state: ParticipantProfileState = initialProfileState,
  action: ProfileAction,
): ParticipantProfileState => {
  switch (action.type) {
    case 'REQUEST_PARTICIPANT_PROFILE':
      // The spread clears an earlier error; `profile` must come after it, or the old profile would
      // be reset to `undefined` while the new one loads.
      return { ...initialProfileState, profile: state.profile, isRefreshing: true };
    case 'RECEIVE_PARTICIPANT_PROFILE':
      return { ...initialProfileState, profile: action.payload };
    case 'PARTICIPANT_PROFILE_ERROR':
      return {
        profile: state.profile,
        isRefreshing: false,
        error: true,
        errorText: action.payload,
      };
    default:
      return state;
  }
};
