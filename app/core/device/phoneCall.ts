import { strings } from '../i18n/strings';
import { formatString } from '../values/formatString';
import { showActionSheet } from './actionSheet';
import { isPlatformIOS } from './device';
import { openAddress } from './openAddress';

/**
 * Calls a number; `override` where the number to dial differs from the one on the screen. iOS asks
 * first, Android opens its dialler.
 */
export const createPhoneCallLink = (phoneNumber: string, override?: string): void => {
  const number = override ?? phoneNumber;
  const call = () => openAddress(`tel:${number}`);
  if (!isPlatformIOS()) {
    call();
    return;
  }
  showActionSheet(
    [{ text: formatString(strings.contactUs_phone_callConfirm, number), onPress: call }],
    strings.contactUs_phone_callCancel,
  );
};
