/*
 * Asks the participant, in a modal, whether this phone should get push notifications. Mounting
 * alone reports the invitation as viewed, so it makes no difference to that report how the modal
 * is left. Accepting closes the modal, starts the enrolment and leads to the settings, where its
 * outcome can be followed. Refusing just closes the modal, since nothing has been enrolled that
 * would have to be undone.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { strings } from '../core/i18n/strings';
import {
  dismissModal,
  navigateToNestedTabScreen,
  type ScreenProps,
} from '../core/navigation/navigation';
import {
  type PUSH_NOTIFICATIONS_TEASER,
  SCREEN_PUSH_NOTIFICATIONS_SETTINGS,
} from '../core/navigation/routeNames';
import { SETTINGS_TAB } from '../core/session/tabsSlice';
import { useAppDispatch } from '../core/store/hooks';
import { PrimaryButton, TertiaryButton } from '../ui/buttons/buttonVariants';
import { SafeAreaWrapper } from '../ui/pages/SafeAreaWrapper';
import { LightPageStatusBar } from '../ui/navigation/LightPageStatusBar';
import { Colors } from '../ui/theme/colors';
import { CommonStyles } from '../ui/theme/styles';
import { tID } from '../ui/theme/testIds';
import { FontMetrics, ovFontStyle, ovTypography } from '../ui/theme/typography';
import { WholeWords } from '../ui/theme/WholeWords';
import { enrollDeviceForPushNotifications } from './enrollmentActions';
import { PushNotificationsIllustration } from './PushNotificationsIllustration';
import { userHasViewedWithPushNotificationsTeaser } from './pushNotificationsActions';

/**
 * With flexGrow the content fills at least the height of the scroll view, so short text is
 * centred; longer text grows beyond it and scrolls. The buttons have a box of their own below and
 * stay in view.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  introduction: {
    ...ovTypography('Small'),
    ...ovFontStyle('bold'),
    color: Colors.cardTitle,
    marginTop: 32,
    textAlign: 'center',
  },
  title: { ...ovTypography('H6'), marginTop: 4, textAlign: 'center' },
  paragraph: { ...ovTypography('Body'), marginTop: 16, textAlign: 'left' },
  buttons: { padding: 16 },
  refusal: { ...ovFontStyle('bold'), fontSize: FontMetrics.largeFontSize },
  refusalBox: { marginTop: 8 },
});

/** Invites the participant once to be told of important dates. */
export const PushNotificationsTeaserScreen = ({
  navigation,
}: Pick<ScreenProps<typeof PUSH_NOTIFICATIONS_TEASER>, 'navigation'>) => {
  const dispatch = useAppDispatch();

  // Runs on mount, as dispatch keeps its identity for the same store. Reporting the view here
  // rather than in the buttons also covers a modal that is closed without either of them.
  useEffect(() => {
    void dispatch(userHasViewedWithPushNotificationsTeaser());
  }, [dispatch]);

  // The enrolment is not awaited: it may wait for the permission dialog and the service, and the
  // settings open meanwhile. It marks itself as running before its first wait, so the switch there
  // already shows on, and a failure ends up in the store as the error text.
  const accept = () => {
    dismissModal(navigation);
    void dispatch(enrollDeviceForPushNotifications());
    navigateToNestedTabScreen(navigation, SETTINGS_TAB, SCREEN_PUSH_NOTIFICATIONS_SETTINGS, false);
  };

  return (
    <SafeAreaWrapper hasBottomInset hasTopInset style={CommonStyles.basicContainer}>
      <LightPageStatusBar />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <PushNotificationsIllustration testID="pushNotificationsTeaserImage" />
        <Text style={styles.introduction} testID={tID('pushNotificationsTeaserTitle')}>
          {strings.general_introducing.toUpperCase()}
        </Text>
        <WholeWords
          accessibilityRole="header"
          style={styles.title}
          testID={tID('pushNotificationsTeaserSubtitle')}
        >
          {strings.push_notifications_settings_title_text}
        </WholeWords>
        <Text style={styles.paragraph} testID={tID('pushNotificationsTeaserParagraph')}>
          {strings.push_notifications_teaser_paragraph_revised}
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <PrimaryButton
          onPress={accept}
          testID="pushNotificationsTeaserGetNotifiedButton"
          text={strings.push_notifications_receive_notifications}
        />
        <TertiaryButton
          onPress={() => dismissModal(navigation)}
          outerStyle={styles.refusalBox}
          testID="pushNotificationsTeaserDoNotRemindButton"
          text={strings.push_notifications_dont_remind_me_again}
          textStyle={styles.refusal}
        />
      </View>
    </SafeAreaWrapper>
  );
};
