import { Image, StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import { SCREEN_IDP_MULTIFACTOR_AUTH } from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import twoFactorIcon from '../../images/icon/two-factor-auth.png';
import { LinkButton } from '../../ui/buttons/buttonVariants';
import { Branding } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import { CodeEntry } from './CodeEntry';
import { TOTP } from './idpMultifactorAuthSlice';
import { nextMfaStep } from './mfaSteps';
import { useCodeEntry } from './useCodeEntry';
import { useIdpMfaAndroidBackButtonHandler } from './useIdpMfaAndroidBackButtonHandler';
import { VerificationPage } from './VerificationPage';

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', tintColor: Branding.primary.dark.background },
  instruction: { ...ovTypography('Body'), textAlign: 'center' },
});

/** Asks for the code of the participant's authenticator app. */
export const IdpMfaTotpScreen = (props: ScreenProps<typeof SCREEN_IDP_MULTIFACTOR_AUTH>) => {
  const dispatch = useAppDispatch();
  const entry = useCodeEntry(TOTP, props);
  useIdpMfaAndroidBackButtonHandler(props.navigation, entry.isMidSession);

  const tryAnotherWay = () => {
    entry.clearCode();
    dispatch(nextMfaStep(SCREEN_IDP_MULTIFACTOR_AUTH, getPassedNavigationProps(props.route)));
  };

  return (
    <VerificationPage title={strings.totp_header}>
      <Image source={twoFactorIcon} style={styles.icon} />
      <Text style={styles.instruction}>{strings.totp_instruction}</Text>
      <CodeEntry
        entry={entry}
        errorText={strings.idp_verification_code_short_code_error_message}
        label={strings.totp_instruction}
        maxLength={6}
        placeholder="– – – – – –"
        testIDPrefix="totp"
      />
      <LinkButton
        onPress={tryAnotherWay}
        testID="idpMfaTotpScreenNoAccessLink"
        text={strings.totp_noAccess}
      />
    </VerificationPage>
  );
};
