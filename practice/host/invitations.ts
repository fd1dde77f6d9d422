import type { LoginResult } from '../../app/core/session/loginResult';
import { setPushNotificationsTeaserScreenAsVisited } from '../../app/push/pushNotificationsStorage';
import type { StartProperties } from './startProperties';

/** Makes this the phone of somebody who has seen what the app invites to at its first start. */
export const markInvitationsAsSeen = async ({
  rn_startup_prop_login_result: loginResult,
}: StartProperties): Promise<void> => {
  const { ptps }: LoginResult = JSON.parse(String(loginResult));
  await Promise.all(
    ptps.map(({ employeePK }) => setPushNotificationsTeaserScreenAsVisited(employeePK)),
  );
};
