/*
 * Answers the app's Firebase messaging calls from the practice host: the token comes from the
 * phone's settings, new tokens and messages from the host's channels, whose listen result is
 * returned for unsubscribing.
 */
import { phoneSettings } from '../../host/phoneSettings';
import { pushMessages, pushTokens, type PushMessage } from '../../host/push';

export const getMessaging = (): object => ({});

export const getToken = async (): Promise<string> => phoneSettings.get().pushToken;

export const onTokenRefresh = (
  _messaging: object,
  listener: (token: string) => void,
): (() => void) => pushTokens.listen(listener);

export const onMessage = (
  _messaging: object,
  listener: (message: PushMessage) => void,
): (() => void) => pushMessages.listen(listener);
