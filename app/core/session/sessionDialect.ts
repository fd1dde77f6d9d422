/*
 * Switches texts and formats together, so that neither is left in the dialect of the other. Both
 * thunks read the launch data when they are dispatched and pass on through `switchDialect`.
 */
import { setStringsDialect, type DialectCode } from '../i18n/strings';
import type { AppThunk } from '../store/types';
import { configureFormatDialect } from '../values/formatDialect';
import { selectLaunchData } from './launchSlice';

/**
 * Also stands in while there are no launch data.
 */
const DEFAULT_DIALECT: DialectCode = 'en_US';

const switchDialect = (supported: DialectCode, requested: DialectCode) => {
  setStringsDialect(supported);
  configureFormatDialect(supported, requested);
};

/** Texts and formats in the dialect of the sign-in. */
export const setLocaleForSession = (): AppThunk => (_dispatch, getState) => {
  const loginResult = selectLaunchData(getState())?.loginResult;
  switchDialect(
    loginResult?.supportedDialect ?? DEFAULT_DIALECT,
    loginResult?.requestedDialect ?? DEFAULT_DIALECT,
  );
};

/** Texts and formats in another dialect, until `setLocaleForSession` is dispatched. */
export const overrideLocaleForSession =
  (dialect: DialectCode): AppThunk =>
  (_dispatch, getState) => {
    // Only the supported dialect gives way; the formats still receive the one requested at
    // sign-in.
    switchDialect(
      dialect,
      selectLaunchData(getState())?.loginResult.requestedDialect ?? DEFAULT_DIALECT,
    );
  };
