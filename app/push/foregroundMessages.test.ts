/*
 * Runs the foreground handler without a phone: registering hands a callback to the mocked
 * onMessage, the test calls that callback with a made-up message, and then compares what reached
 * displayNotification. The second test lets getMessaging throw and expects a console warning while
 * the registration itself returns normally.
 */
import { getMessaging, onMessage } from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import notifications from 'react-native-notify-kit';

import { registerPushNotificationHandlers } from './foregroundMessages';

const title = 'Your shares vest';
const body = '120 shares';

// A body of one space counts as absent, and a message with only `data` shows nothing, because the
// handler reads `notification` alone. An empty channel id stops Android but not iOS.
test.each([
  ['ios', { notification: { title, body } }, '', true],
  ['android', { notification: { title, body } }, 'default', true],
  ['android', { notification: { title, body } }, '', false],
  ['ios', { notification: { title, body: ' ' } }, '', false],
  ['ios', { notification: { body } }, '', false],
  ['ios', { data: { title, body } }, '', false],
] as const)('%s: of %j on channel "%s" shows: %s', async (os, message, channelId, isShown) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(notifications, 'createChannel').mockResolvedValue(channelId);
  const show = jest.spyOn(notifications, 'displayNotification').mockClear();
  registerPushNotificationHandlers();
  // Each row registers a handler again, so the latest call holds the one to run; its second
  // argument is the callback.
  const handler = jest.mocked(onMessage).mock.lastCall?.[1];
  await Reflect.apply(handler as () => Promise<void>, undefined, [message]);

  // Android shows nothing without a channel or an icon.
  const android = expect.objectContaining({ channelId, smallIcon: 'ov_notification_icon' });
  expect(show.mock.calls).toEqual(
    isShown ? [[expect.objectContaining({ title, body, android })]] : [],
  );
  jest.restoreAllMocks();
});

test('without Firebase in the host the app starts, and says what is missing', () => {
  const failure = new Error("No Firebase App '[DEFAULT]' has been created");
  jest.mocked(getMessaging).mockImplementationOnce(() => {
    throw failure;
  });
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  registerPushNotificationHandlers();
  // toContain compares by identity, so the very error that was thrown must be among the warning's
  // arguments.
  expect(warn.mock.lastCall).toContain(failure);
});
