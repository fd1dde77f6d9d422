import { getBundleId } from 'react-native-device-info';
import { isPlatformAndroid } from '../../core/device/device';

const PREFIX = `${getBundleId()}:id/`;

/** The platform's form of a test identifier: Android wants the app's identifier before it. */
export const tID = (name: string | undefined): string | undefined => {
  if (!name) {
    return undefined;
  }
  const bareName = name.startsWith(PREFIX) ? name.slice(PREFIX.length) : name;
  return isPlatformAndroid() ? `${PREFIX}${bareName}` : bareName;
};
