import { setPushNotificationsTeaserScreenAsVisited } from '../../app/push/pushNotificationsStorage';
import { neverPromptBiometricTeaser } from '../../app/security/biometrics/biometricTeaser';
import { loginResultOf, type StartProperties } from './startProperties';

/** Makes this the phone of somebody who has seen what the app invites to at its first start. */
export const markInvitationsAsSeen = async (properties: StartProperties): Promise<void> => {
  const { ptps = [] } = loginResultOf(properties);
  await Promise.all([
    neverPromptBiometricTeaser(),
    ...ptps.map(({ employeePK }) => setPushNotificationsTeaserScreenAsVisited(employeePK)),
  ]);
};
