/*
 * Decides after a sign-in whether to invite the participant to biometrics, by a count kept in
 * `AsyncStorage`. `showOrUpdateBiometricTeaser` raises the count and opens the prompt when it
 * reaches 3. The prompt's buttons then set it: 0 starts the counting again, 3 stops it for good.
 * Accepting also stores 3 before the host is asked to turn biometrics on.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { analyticsTrackEvent, CATEGORY_FINGERPRINT_SETUP } from '../../core/analytics/analytics';
import { isAppName, PLENFORD } from '../../core/brand/brandIdentity';
import { appUsesFeature, TX_PIN } from '../../core/brand/featureFlags';
import { log } from '../../core/log';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_BIOMETRIC_TEASER_PROMPT } from '../../core/navigation/routeNames';
import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import { selectLaunchData } from '../../core/session/launchSlice';
import { LOGIN_METHOD_FINGERPRINT_AUTH } from '../../core/session/loginResult';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk } from '../../core/store/types';
import { setFingerprintAuthEnabled } from '../authSlice';
import { createRefreshToken, getBiometricState, isFingerprintEnrolled } from './biometricHost';
import { showBiometricEnrollmentError } from './platformBiometricToggle';
import { selectIsBiometricSignInOffered } from './selectIsBiometricSignInOffered';

/**
 * Under another key, phones would lose their count, and those who refused for good would be
 * invited again.
 */
const STORAGE_KEY = '@orvella:biometric_teaser';

/** The sign-in that brings the invitation. A count that has come this far stays: no more of them. */
const INVITING_COUNT = 3;

interface BiometricTeaserState {
  /** Sign-ins without biometrics since the last invitation. */
  readonly successfulLoginCount: number;
}

/**
 * Used while nothing is stored. For `PLENFORD` it starts at 2, so the first counted sign-in makes
 * 3 and invites; elsewhere it starts at 0 and the third one does.
 */
const initialBiometricTeaserState = (): BiometricTeaserState => ({
  successfulLoginCount: isAppName(PLENFORD) ? INVITING_COUNT - 1 : 0,
});

/**
 * Text that is not JSON makes this reject; the caller then logs it, invites nobody and leaves the
 * text in place.
 */
const readTeaserState = async (): Promise<BiometricTeaserState> => {
  const stored = await AsyncStorage.getItem(STORAGE_KEY);
  return stored === null ? initialBiometricTeaserState() : JSON.parse(stored);
};

const storeCount = (successfulLoginCount: number): Promise<void> => {
  const state: BiometricTeaserState = { successfulLoginCount };
  return AsyncStorage.setItem(STORAGE_KEY, JSON.stringify(state));
};

/** Invites again after some more sign-ins. */
export const resetBiometricTeaserPrompting = (): Promise<void> =>
  storeCount(0).catch((error: unknown) => log('BiometricTeaserKeyResetError: ', error));

/**
 * The next counted sign-in reads 3 and makes 4, which is past the inviting count, so it neither
 * invites nor stores anything.
 */
export const neverPromptBiometricTeaser = (): Promise<void> =>
  storeCount(INVITING_COUNT).catch((error: unknown) =>
    log('BiometricTeaserKeyNeverPromptError: ', error),
  );

/** Counts a sign-in, and tells whether it brought the invitation to biometric sign-in. */
export const showOrUpdateBiometricTeaser = (): AppThunk<Promise<boolean>> =>
  forWholeSession(async (_dispatch, getState) => {
    // Without launch data `isCounted` is falsy, and the thunk answers false before it asks the
    // host anything.
    const launchData = selectLaunchData(getState());
    const isCounted =
      launchData &&
      // There it takes a PIN to transact afterwards, which only the switch in the settings asks for.
      !appUsesFeature(TX_PIN) &&
      selectIsBiometricSignInOffered(getState()) &&
      launchData.loginMethod !== LOGIN_METHOD_FINGERPRINT_AUTH &&
      launchData.allLinkedPtps.length <= 1;
    try {
      // The store's facts come first, so the host is asked only when they allow an invitation. A
      // host that fails to tell its state lands in the catch, and the sign-in is not counted.
      if (
        !isCounted ||
        (await getBiometricState()).fingerprintEnabled ||
        !(await isFingerprintEnrolled())
      ) {
        return false;
      }
      // With 1 stored this gives 2, which is stored without an invitation; with 2 stored it gives
      // 3, which invites.
      const count = (await readTeaserState()).successfulLoginCount + 1;
      if (count < INVITING_COUNT) {
        await storeCount(count);
      }
      if (count !== INVITING_COUNT) {
        return false;
      }
      analyticsTrackEvent(CATEGORY_FINGERPRINT_SETUP, 'App-Initiated');
      // Reset before the wait and the push, so a prompt that is closed without an answer counts
      // like "Setup Later". A failed write is only logged and does not stop the invitation.
      await resetBiometricTeaserPrompting();
      await whenTransitionHasEnded();
      pushScreen(SCREEN_BIOMETRIC_TEASER_PROMPT, {});
      return true;
    } catch (failure) {
      log('The sign-in cannot be counted', failure);
      return false;
    }
  });

/** Accepts the invitation, and with it the last one. */
export const enableBiometrics = (onDone: () => void): AppThunk<Promise<void>> =>
  forWholeSession(async dispatch => {
    // Stored first, so the invitations end even if the host then fails; the switch in the settings
    // remains.
    await neverPromptBiometricTeaser();
    const { fingerprintEnabled, errorWhileEnabling } = await createRefreshToken();
    // Takes the host's answer, not the wish: a cancelled recognition leaves the switch off without
    // an error.
    dispatch(setFingerprintAuthEnabled(fingerprintEnabled));
    if (errorWhileEnabling) {
      showBiometricEnrollmentError();
    }
    onDone();
  });
