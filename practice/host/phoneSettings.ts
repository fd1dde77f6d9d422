import { phone } from '../web/phone';
import { createCell } from './cell';

/** What a phone remembers while no app runs. */
export type PhoneSettings = {
  /** "denied" is the phone's word for "not asked yet", "blocked" for "refused". */
  readonly notificationPermission: 'denied' | 'granted' | 'blocked';
  /** Android alone: the app's notifications can be off although they are permitted. */
  readonly notificationsOn: boolean;
  /** Android alone. */
  readonly fingerprintEnrolled: boolean;
  readonly biometricSignIn: boolean;
  /** With which the phone proves that it is trusted; linked once the service has accepted them. */
  readonly credentials: readonly { readonly id: string; readonly isLinked: boolean }[];
  readonly languageAlertShown: boolean;
  readonly deviceId: string;
  readonly pushToken: string;
};

const STORAGE_KEY = `practicePhone.${phone}`;

const readStored = (): Partial<PhoneSettings> => {
  try {
    return JSON.parse(window.localStorage.getItem(STORAGE_KEY) ?? '{}');
  } catch {
    return {};
  }
};

export const newId = (kind: string) => `${kind}-${Math.random().toString(36).slice(2)}`;

export const newPushToken = (): string => newId('push');

export const phoneSettings = createCell<PhoneSettings>({
  notificationPermission: 'denied',
  notificationsOn: true,
  fingerprintEnrolled: true,
  biometricSignIn: false,
  credentials: [],
  languageAlertShown: false,
  deviceId: newId('device'),
  pushToken: newPushToken(),
  ...readStored(),
});

export const changePhoneSettings = (changes: Partial<PhoneSettings>): void => {
  const changed = { ...phoneSettings.get(), ...changes };
  phoneSettings.set(changed);
  window.localStorage.setItem(STORAGE_KEY, JSON.stringify(changed));
};

// The identifiers made up above have to be the same after a reload.
changePhoneSettings({});

export const canShowNotifications = (): boolean => {
  const { notificationPermission, notificationsOn } = phoneSettings.get();
  return notificationPermission === 'granted' && notificationsOn;
};
