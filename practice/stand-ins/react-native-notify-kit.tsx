/*
 * Shows the app's notifications as banners of the practice host. Without permission nothing
 * appears, yet the id is returned all the same, so the caller sees no difference.
 */
import type { AndroidChannel, Notification } from 'react-native-notify-kit';
import { canShowNotifications } from '../host/phoneSettings';
import { showBanner } from '../host/push';
import { phone } from '../web/phone';

const notifications = {
  /** An iPhone has no channels. */
  createChannel: async ({ id }: AndroidChannel): Promise<string> => (phone === 'android' ? id : ''),

  displayNotification: async ({ id = '', title = '', body = '' }: Notification) => {
    if (canShowNotifications()) {
      showBanner(title, body);
    }
    return id;
  },
};

export default notifications;
