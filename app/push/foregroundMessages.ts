export const registerPushNotificationHandlers = (): void => {};
