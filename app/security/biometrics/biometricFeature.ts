import { isIPhoneWithNotch, isPlatformAndroid } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';

/** Phones with a notch know their owner's face. */
export const deviceSupportsFaceID = isIPhoneWithNotch;

/** What the phone's own way to know its owner is called. */
export const getBiometricFeature = (): string => {
  if (isPlatformAndroid()) {
    return strings.fingerprint_label;
  }
  return deviceSupportsFaceID() ? strings.face_id_ios_label : strings.touch_id_ios_label;
};

/** The same, by the type that the host reports. */
export const getBiometricTypeLabel = (type: string): string => {
  if (isPlatformAndroid()) {
    return strings.fingerprint_label;
  }
  return type === 'FACE_ID' ? strings.face_id_ios_label : strings.touch_id_ios_label;
};
