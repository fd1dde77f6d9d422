/*
 * Shows a warning with an icon when notifications cannot reach the participant, and nothing when
 * they can. Two facts from the store decide: whether the company allows notifications and whether
 * the device can show them. The device message carries a link to the settings of the phone.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { getAppName } from '../core/brand/brandIdentity';
import { strings } from '../core/i18n/strings';
import { useAppSelector } from '../core/store/hooks';
import { formatString } from '../core/values/formatString';
import warningTriangleIcon from '../images/icon/icon-warning-triangle.png';
import { Colors } from '../ui/theme/colors';
import { InFirstLine } from '../ui/theme/InFirstLine';
import { tID } from '../ui/theme/testIds';
import { ovTypography } from '../ui/theme/typography';
import { WholeWords } from '../ui/theme/WholeWords';
import { pushNotificationsOpenSettings } from './notificationPermission';
import { selectPushNotificationsCanShow } from './permissionsSlice';
import { getPushNotificationsAllowed } from './pushNotificationsSlice';

/**
 * `flex: 1` gives the message the width left beside the icon, so long text wraps there instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 16 },
  icon: { height: 16, marginRight: 8, width: 16 },
  message: { ...ovTypography('Body'), flex: 1 },
  link: { color: Colors.baseBackgroundColor, textDecorationLine: 'underline' },
});

/** Tells what keeps notifications from the participant: their company, or their own phone. */
export const PushNotificationsDisclaimer = () => {
  const isAllowed = useAppSelector(getPushNotificationsAllowed);
  const canShow = useAppSelector(selectPushNotificationsCanShow);

  if (isAllowed && canShow) {
    return null;
  }
  // The company comes first: when it has turned notifications off, its message shows even if the
  // phone blocks them too, and no settings link is offered. The link is a text nested in the
  // message, so it flows on within the same paragraph.
  return (
    <View style={styles.row}>
      <InFirstLine of="Body">
        <Image
          source={warningTriangleIcon}
          style={styles.icon}
          testID={tID('pushNotificationsWarningIconTriangle')}
          tintColor={Colors.warningForegroundColor}
        />
      </InFirstLine>
      <WholeWords style={styles.message} testID={tID('pushNotificationsWarningMessage')}>
        {isAllowed ? (
          <Text testID={tID('pushNotificationsDeviceMessage')}>
            {formatString(
              strings.push_notifications_ensure_notifications_enabled_text,
              getAppName(),
            )}
            <Text
              accessibilityRole="link"
              onPress={() => void pushNotificationsOpenSettings()}
              style={styles.link}
              testID={tID('pushNotificationsDeviceSettingsLink')}
            >
              {strings.push_notifications_device_settings}
            </Text>
          </Text>
        ) : (
          strings.push_notifications_company_setting_off
        )}
      </WholeWords>
    </View>
  );
};
