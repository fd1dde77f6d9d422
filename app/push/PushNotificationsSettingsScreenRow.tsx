/*
 * Shows the way to the push notification settings, with a badge as long as the store says that the
 * screen was not visited. The row only reads that state and opens the screen; it never records the
 * visit itself.
 */
import { strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import { SCREEN_PUSH_NOTIFICATIONS_SETTINGS } from '../core/navigation/routeNames';
import { useAppSelector } from '../core/store/hooks';
import { OvKeyValueRow } from '../ui/rows/OvKeyValueRow';
import { OvTouchFeedback } from '../ui/rows/OvTouchFeedback';
import { tID } from '../ui/theme/testIds';
import { getHasVisitedPushNotificationsSettingScreen } from './pushNotificationsSlice';

/** The row of the settings overview; its badge stays until the participant has been there once. */
export const PushNotificationsSettingsScreenRow = () => {
  // Read through the selector, so the badge goes as soon as the store changes, without the row
  // being opened anew. An undefined label stands for no badge.
  const hasVisited = useAppSelector(getHasVisitedPushNotificationsSettingScreen);

  return (
    <OvTouchFeedback
      onPress={() => pushScreen(SCREEN_PUSH_NOTIFICATIONS_SETTINGS, {})}
      testID={tID('pushNotificationsRow')}
    >
      <OvKeyValueRow
        badgeLabel={hasVisited ? undefined : strings.notification_badge_new.toUpperCase()}
        disclosureIndicator="visible"
        leftText={strings.push_notifications_settings_title_text}
        testID={tID('pushNotifications')}
      />
    </OvTouchFeedback>
  );
};
