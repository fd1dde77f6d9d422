import { NativeHybridLogout } from '../host/hostModules';

/** The host took the app down: every slice returns to its initial value. */
export const LOGOUT_ACTION = { type: 'USER_LOGOUT' } as const;

/** Asks the host to end the session; `expired` tells it that the participant did not choose to. */
export const logout = (expired: boolean): void => {
  NativeHybridLogout.logout(expired);
};
