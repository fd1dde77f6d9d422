import moment from 'moment';
import { getDeviceName } from 'react-native-device-info';

import { isPlatformAndroid } from '../../core/device/device';

/** Tells this phone from others of the participant, by when they began to trust it. */
export const getInitialDeviceName = (): string => {
  const name = isPlatformAndroid() ? 'My Android' : 'My iPhone';
  return `${name} ${moment().format('LLL [UTC]Z')}`;
};

/** What an Android phone says that does not tell its name. */
const NO_NAME = 'unknown';

/** The name that the participant gave the phone, if it tells one. */
export const findDeviceName = async (): Promise<string | undefined> => {
  const name = await getDeviceName().catch(() => '');
  return name && name !== NO_NAME ? name : undefined;
};
