/**
 * Declares a profile state with nothing loaded, and a reducer that returns the state it is given,
 * or the initial one for `undefined`.
 */
export interface ParticipantProfileState {
  readonly profile: unknown;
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

export const profileReducer = (state = initialProfileState) => state;
