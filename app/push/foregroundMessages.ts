import { getMessaging, onMessage } from '@react-native-firebase/messaging';
import notifications from 'react-native-notify-kit';

import { isPlatformAndroid } from '../core/device/device';
import { log } from '../core/log';
import { isStringPresent } from '../core/values/valueTests';
import { Colors } from '../ui/theme/colors';

const ANDROID_NOTIFICATION_CHANNEL_ID = 'default';
const ANDROID_NOTIFICATION_CHANNEL_NAME = 'Default Channel';
/** A drawable of the host app. */
const ANDROID_NOTIFICATION_SMALL_ICON = 'ov_notification_icon';
const DEFAULT_NOTIFICATION_SOUND = 'default';
const DEFAULT_NOTIFICATION_PRESET_ACTION = 'default';

interface MessageNotification {
  readonly title?: string;
  readonly body?: string;
}

const displayLocalNotification = async ({ title, body }: MessageNotification): Promise<void> => {
  if (!isStringPresent(title) || !isStringPresent(body)) {
    return;
  }
  const channelId = await notifications.createChannel({
    id: ANDROID_NOTIFICATION_CHANNEL_ID,
    name: ANDROID_NOTIFICATION_CHANNEL_NAME,
    sound: DEFAULT_NOTIFICATION_SOUND,
  });
  if (isPlatformAndroid() && !isStringPresent(channelId)) {
    return;
  }
  await notifications.displayNotification({
    title,
    body,
    android: {
      channelId,
      smallIcon: ANDROID_NOTIFICATION_SMALL_ICON,
      color: Colors.baseBackgroundColor,
      sound: DEFAULT_NOTIFICATION_SOUND,
      pressAction: { id: DEFAULT_NOTIFICATION_PRESET_ACTION },
    },
    ios: { sound: DEFAULT_NOTIFICATION_SOUND },
  });
};

/**
 * The phone shows push messages by itself only while the app is not in front. A host that has set up no
 * Firebase gets none; the app starts there all the same.
 */
export const registerPushNotificationHandlers = (): void => {
  try {
    onMessage(getMessaging(), async ({ notification }) => {
      try {
        await displayLocalNotification(notification ?? {});
      } catch (failure) {
        log('Error showing a push message: ', failure);
      }
    });
  } catch (failure) {
    // For who develops the host, whose bundle is never a development build.
    console.warn('There will be no push notifications:', failure);
  }
};
