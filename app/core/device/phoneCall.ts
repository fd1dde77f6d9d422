import { ActionSheetIOS, Linking } from 'react-native';
import { strings } from '../i18n/strings';
import { formatString } from '../values/formatString';
import { isPlatformIOS } from './device';

/**
 * Calls a number; `override` where the number to dial differs from the one on the screen. iOS asks
 * first, Android opens its dialler.
 */
export const createPhoneCallLink = (phoneNumber: string, override?: string): void => {
  const number = override ?? phoneNumber;
  const call = () => {
    // A device that cannot dial refuses the address: then nothing happens.
    Linking.openURL(`tel:${number}`).catch(() => undefined);
  };
  if (!isPlatformIOS()) {
    call();
    return;
  }
  ActionSheetIOS.showActionSheetWithOptions(
    {
      options: [
        formatString(strings.contactUs_phone_callConfirm, number),
        strings.contactUs_phone_callCancel,
      ],
      cancelButtonIndex: 1,
    },
    index => {
      if (index === 0) call();
    },
  );
};
