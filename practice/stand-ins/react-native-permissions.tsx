/*
 * Answers the app's questions about notification permission from the settings of the practice
 * phone, which hold the only copy of it. Asking changes that setting, and each result is read back
 * from there.
 */
import type { NotificationsResponse } from 'react-native-permissions';
import { ask } from '../host/dialogs';
import { openLink, tellAppState } from '../host/outside';
import { changePhoneSettings, phoneSettings } from '../host/phoneSettings';
import { phone } from '../web/phone';

export const RESULTS = {
  UNAVAILABLE: 'unavailable',
  BLOCKED: 'blocked',
  DENIED: 'denied',
  GRANTED: 'granted',
  LIMITED: 'limited',
} as const;

export const checkNotifications = async (): Promise<NotificationsResponse> => ({
  status: phoneSettings.get().notificationPermission,
  settings: {},
});

const QUESTION =
  phone === 'ios'
    ? '“Plenford” Would Like to Send You Notifications'
    : 'Allow Holdmere to send you notifications?';

/** A phone asks once; afterwards the answer can only be changed in its settings. */
export const requestNotifications = async (): Promise<NotificationsResponse> => {
  // Denied means not asked yet; a refusal is stored as blocked, so a second request returns at
  // once without a question.
  if (phoneSettings.get().notificationPermission === RESULTS.DENIED) {
    const answer = await ask(QUESTION, '', ["Don't Allow", 'Allow']);
    // Stored before the app is told of its state, so that a check made in response finds the new
    // answer.
    changePhoneSettings({
      notificationPermission: answer === 'Allow' ? RESULTS.GRANTED : RESULTS.BLOCKED,
    });
    // The phone's own question lay over the app.
    tellAppState();
  }
  return checkNotifications();
};

export const openSettings = async (): Promise<void> => openLink('app-settings:');
