import { Image, StyleSheet } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_IDP_CONTACT_US } from '../../core/navigation/routeNames';
import { logout } from '../../core/session/logout';
import { useAppSelector } from '../../core/store/hooks';
import illustration from '../../images/illustrations/cellphone_lady.png';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import {
  getIsCscOtpVerificationDisabled,
  getIsPhoneOtpVerificationDisabled,
  getIsTotpVerificationDisabled,
} from './idpMultifactorAuthSlice';
import { getIsMfaAtMidSession } from './mfaSteps';
import { SupportMessage } from './supportLinks';
import { useIdpMfaAndroidBackButtonHandler } from './useIdpMfaAndroidBackButtonHandler';
import { VerificationPage } from './VerificationPage';

const styles = StyleSheet.create({ illustration: { alignSelf: 'center' } });

const getMessage = (isMidSession: boolean, isLocked: boolean): string => {
  if (isMidSession) {
    return strings.idp_contact_us_body_mid_session;
  }
  return isLocked ? strings.idp_contact_us_body_locked_account : strings.idp_contact_us_body;
};

/** The end of a verification that did not succeed: whom to call. */
export const IdpMfaContactUsScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_IDP_CONTACT_US>) => {
  const isMidSession = useAppSelector(getIsMfaAtMidSession);
  const isLocked = useAppSelector(
    state =>
      getIsTotpVerificationDisabled(state) ||
      getIsPhoneOtpVerificationDisabled(state) ||
      getIsCscOtpVerificationDisabled(state),
  );
  useIdpMfaAndroidBackButtonHandler(navigation, isMidSession);

  return (
    <VerificationPage
      footer={
        !isMidSession && (
          <PrimaryButton onPress={() => logout(false)} text={strings.idp_retry_signing_in} />
        )
      }
      picture={<Image source={illustration} style={styles.illustration} />}
      title={strings.idp_give_us_a_call}
    >
      <SupportMessage template={getMessage(isMidSession, isLocked)} />
    </VerificationPage>
  );
};
