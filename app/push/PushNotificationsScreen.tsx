/*
 * Lets the participant enroll the device for push notifications or withdraw it, with one switch.
 * The switch does not keep its own position: a change dispatches an action, and the new state
 * comes back through the selectors. The same request state feeds the spinner and the error bar.
 * Below the switch, the disclaimer explains what blocks notifications.
 */
import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { getAppName } from '../core/brand/brandIdentity';
import { strings } from '../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { formatString } from '../core/values/formatString';
import { BrandedSwitch } from '../ui/inputs/BrandedSwitch';
import { ErrorBar } from '../ui/messages/messageBars';
import { Colors } from '../ui/theme/colors';
import { CommonStyles } from '../ui/theme/styles';
import { tID } from '../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../ui/theme/typography';
import { WholeWords } from '../ui/theme/WholeWords';
import {
  enrollDeviceForPushNotifications,
  unenrollDeviceFromPushNotifications,
} from './enrollmentActions';
import { PushNotificationsDisclaimer } from './PushNotificationsDisclaimer';
import { PushNotificationsIllustration } from './PushNotificationsIllustration';
import {
  resetPushNotificationErrors,
  userHasVisitedPushNotificationsSettingScreen,
} from './pushNotificationsActions';
import {
  getPushNotificationsAllowed,
  getPushNotificationsEnrollOrUnenrollRequestHasErrors,
  getPushNotificationsEnrollOrUnenrollRequestIsRefreshing,
  getPushNotificationsErrorBannerMessage,
  getPushNotificationsSettingsSwitchState,
} from './pushNotificationsSlice';

/**
 * The label takes the free width, which pushes the spinner and the switch to the end of the row.
 */
const styles = StyleSheet.create({
  content: { padding: 16 },
  title: { ...ovTypography('H6'), marginTop: 24, textAlign: 'center' },
  paragraph: { ...ovTypography('Body'), marginTop: 8, textAlign: 'left' },
  switchRow: { alignItems: 'center', flexDirection: 'row', marginTop: 24 },
  switchLabel: { ...ovTypography('Body'), ...ovFontStyle('bold'), flex: 1 },
  spinner: { marginHorizontal: 8 },
});

/** Where the participant switches push notifications on and off, and learns what stands in the way. */
export const PushNotificationsScreen = () => {
  const dispatch = useAppDispatch();
  const hasError = useAppSelector(getPushNotificationsEnrollOrUnenrollRequestHasErrors);
  const errorMessage = useAppSelector(getPushNotificationsErrorBannerMessage);
  // Drives the spinner and also locks the switch, so a second change cannot start while the first
  // is still under way.
  const isWaiting = useAppSelector(getPushNotificationsEnrollOrUnenrollRequestIsRefreshing);
  const isSwitchedOn = useAppSelector(getPushNotificationsSettingsSwitchState);
  const isAllowed = useAppSelector(getPushNotificationsAllowed);

  // Reports the visit when the screen mounts. The cleanup resets the errors on leaving, otherwise
  // an old failure would still be in the store and show its bar at the next visit.
  useEffect(() => {
    void dispatch(userHasVisitedPushNotificationsSettingScreen());
    return () => dispatch(resetPushNotificationErrors());
  }, [dispatch]);

  // The error bar stands outside the padded content, so it is not inset with the rest. The switch
  // is drawn as on only if the company allows notifications too: with the stored state on and the
  // company's setting off, it shows off and is disabled. Turning it on enrolls the device, turning
  // it off withdraws it; the promise is not awaited, as the outcome is read from the store.
  return (
    <ScrollView bounces={false} style={CommonStyles.basicContainer}>
      {hasError && <ErrorBar message={errorMessage} />}
      <View style={styles.content}>
        <PushNotificationsIllustration testID="pushNotificationsImage" />
        <WholeWords style={styles.title} testID={tID('pushNotificationsSubtitle')}>
          {strings.push_notifications_settings_title_text}
        </WholeWords>
        <Text style={styles.paragraph} testID={tID('pushNotificationsParagraph')}>
          {formatString(strings.push_notifications_subtitle_text, getAppName())}
        </Text>
        <View style={styles.switchRow}>
          <WholeWords style={styles.switchLabel} testID={tID('pushNotificationsToggleText')}>
            {strings.push_notifications_enable_all_text}
          </WholeWords>
          {isWaiting && (
            <ActivityIndicator
              color={Colors.lightBackgroundInteractiveColor}
              size="small"
              style={styles.spinner}
              testID={tID('pushNotificationsSpinner')}
            />
          )}
          <BrandedSwitch
            accessibilityLabel={strings.push_notifications_enable_all_text}
            disabled={isWaiting || !isAllowed}
            onValueChange={isOn =>
              void dispatch(
                isOn ? enrollDeviceForPushNotifications() : unenrollDeviceFromPushNotifications(),
              )
            }
            switchState={isAllowed && isSwitchedOn}
            testID={tID('pushNotificationsToggleSwitch')}
          />
        </View>
        <PushNotificationsDisclaimer />
      </View>
    </ScrollView>
  );
};
