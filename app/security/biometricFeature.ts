import { isIPhoneWithNotch, isPlatformAndroid } from '../core/device/device';
import { strings } from '../core/i18n/strings';

/** What the phone's own way to know its owner is called. */
export const getBiometricFeature = (): string => {
  if (isPlatformAndroid()) {
    return strings.fingerprint_label;
  }
  return isIPhoneWithNotch() ? strings.face_id_ios_label : strings.touch_id_ios_label;
};
