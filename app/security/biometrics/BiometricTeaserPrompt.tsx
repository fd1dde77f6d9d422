/*
 * Shows the invitation to biometric sign-in, with one button to accept and two to refuse. Words
 * and icon follow the phone, colours follow the brand. Accepting hands over to `enableBiometrics`,
 * which dismisses the modal through a callback once the host has answered. Refusing stores a
 * sign-in count that decides when the invitation returns, and dismisses the modal at once.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { analyticsTrackEvent, CATEGORY_FINGERPRINT_SETUP } from '../../core/analytics/analytics';
import { getAppName, isBrand, ORVELLA } from '../../core/brand/brandIdentity';
import { isPlatformAndroid } from '../../core/device/device';
import { strings } from '../../core/i18n/strings';
import { dismissModal, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_BIOMETRIC_TEASER_PROMPT } from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import faceIdIcon from '../../images/icon/face_id.png';
import fingerprintIcon from '../../images/icon/fingerprint.png';
import touchIdIcon from '../../images/icon/touchId.png';
import { PrimaryButton, TertiaryButton } from '../../ui/buttons/buttonVariants';
import { LightPageStatusBar } from '../../ui/navigation/LightPageStatusBar';
import { SafeAreaWrapper } from '../../ui/pages/SafeAreaWrapper';
import { BrandedImage } from '../../ui/theme/BrandedImage';
import { Colors } from '../../ui/theme/colors';
import { LargeText } from '../../ui/theme/LargeText';
import { FontMetrics, ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { deviceSupportsFaceID, getBiometricFeature } from './biometricFeature';
import {
  enableBiometrics,
  neverPromptBiometricTeaser,
  resetBiometricTeaserPrompting,
} from './biometricTeaser';

/**
 * No colours here: they depend on the brand, so the component lays the result of `colorsOfBrand`
 * over these styles when it renders.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', padding: 16 },
  title: { ...ovTypography('H5'), marginTop: 24, textAlign: 'center' },
  message: { ...ovTypography('Body'), marginTop: 8, textAlign: 'center' },
  buttons: { gap: 8, padding: 16 },
  refusal: { ...ovFontStyle('bold'), fontSize: FontMetrics.largeFontSize },
});

/** The product's own brand has a light page, every other one its colour. */
const colorsOfBrand = () =>
  isBrand(ORVELLA)
    ? {
        page: Colors.contentBackground,
        title: Colors.headingText,
        message: Colors.paragraphTextColour,
        button: Colors.primaryButtonFillColor,
        buttonText: Colors.primaryButtonTextColor,
        refusal: Colors.baseBackgroundColor,
      }
    : {
        page: Colors.baseBackgroundColor,
        title: Colors.darkestForegroundColor,
        message: Colors.darkestForegroundColor,
        button: Colors.darkestBackgroundColor,
        buttonText: Colors.darkestForegroundColor,
        refusal: Colors.darkestForegroundColor,
      };

/**
 * Makes the same distinctions as `getBiometricFeature`, so that picture and wording name the same
 * feature. A change to one has to be made in the other too.
 */
const biometricsIcon = () => {
  if (isPlatformAndroid()) {
    return fingerprintIcon;
  }
  // Reached on iOS only, because Android has already returned; a phone with a notch gets the face,
  // any other the finger.
  return deviceSupportsFaceID() ? faceIdIcon : touchIdIcon;
};

/** Invites the participant to sign in by biometrics. */
export const BiometricTeaserPrompt = ({
  navigation,
}: Pick<ScreenProps<typeof SCREEN_BIOMETRIC_TEASER_PROMPT>, 'navigation'>) => {
  const dispatch = useAppDispatch();
  // Goes to true on acceptance and is not set back, so the spinner runs until the modal is gone,
  // even when the host reports an error.
  const [isEnabling, setIsEnabling] = useState(false);
  const colors = colorsOfBrand();
  const feature = getBiometricFeature();

  // All three buttons report under the same analytics category and differ only in the action.
  const report = (action: string) => analyticsTrackEvent(CATEGORY_FINGERPRINT_SETUP, action);

  // The spinner is set first, as the host may take as long as the participant needs to be
  // recognised.
  const enable = () => {
    setIsEnabling(true);
    report('Success');
    // `enableBiometrics` calls this callback last, after storing the count and updating the
    // switch. Dismissing earlier would take the screen away while the host is still asking.
    void dispatch(enableBiometrics(() => dismissModal(navigation)));
  };
  // Called during render, it returns the press handler. "Setup Later" passes the function that
  // stores 0, so the third counted sign-in from now invites again; "Do Not Ask Again" passes the
  // one that stores 3, which ends the invitations.
  const refuse = (action: string, remember: () => Promise<void>) => () => {
    report(action);
    // Not awaited, so a slow storage does not hold up the dismissal. Both functions passed here
    // log their own failures, so no rejection is left unhandled.
    void remember();
    dismissModal(navigation);
  };

  // The buttons lie outside the scroll view, so they stay in view when large text makes the
  // message scroll.
  return (
    <SafeAreaWrapper
      hasBottomInset
      hasTopInset
      style={[styles.page, { backgroundColor: colors.page }]}
    >
      {isBrand(ORVELLA) && <LightPageStatusBar />}
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <BrandedImage image={biometricsIcon()} />
        <LargeText accessibilityRole="header" style={[styles.title, { color: colors.title }]}>
          {strings.biometric_teaser_title}
        </LargeText>
        <Text style={[styles.message, { color: colors.message }]}>
          {formatString(strings.biometric_teaser_message, feature, getAppName())}
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <PrimaryButton
          onPress={enable}
          showSpinner={isEnabling}
          style={{ backgroundColor: colors.button }}
          testID="biometricTeaserEnableButton"
          text={formatString(strings.biometric_teaser_button_title, feature)}
          textStyle={{ color: colors.buttonText }}
        />
        <TertiaryButton
          onPress={refuse('Setup Later', resetBiometricTeaserPrompting)}
          testID="biometricTeaserSkipButton"
          text={strings.biometric_skip_once_button_title}
          textStyle={[styles.refusal, { color: colors.refusal }]}
        />
        <TertiaryButton
          onPress={refuse('Do Not Ask Again', neverPromptBiometricTeaser)}
          testID="biometricTeaserNeverButton"
          text={strings.biometric_skip_always_button_title}
          textStyle={[styles.refusal, { color: colors.refusal }]}
        />
      </View>
    </SafeAreaWrapper>
  );
};
