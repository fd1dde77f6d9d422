import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_IDP_CSC_OTP } from '../../core/navigation/routeNames';
import { CodeEntry } from './CodeEntry';
import { CSC } from './idpMultifactorAuthSlice';
import { SupportMessage } from './supportLinks';
import { useCodeEntry } from './useCodeEntry';
import { useIdpMfaAndroidBackButtonHandler } from './useIdpMfaAndroidBackButtonHandler';
import { VerificationPage, verificationStyles } from './VerificationPage';

/** Asks for the code that client service tells on the phone. */
export const IdpMfaCscOtpScreen = (props: ScreenProps<typeof SCREEN_IDP_CSC_OTP>) => {
  const entry = useCodeEntry(CSC, props);
  useIdpMfaAndroidBackButtonHandler(props.navigation, entry.isMidSession);

  return (
    <VerificationPage title={strings.idp_give_us_a_call}>
      <SupportMessage
        template={
          entry.isMidSession
            ? strings.idp_give_us_a_call_csc_otp_mid_session_mfa
            : strings.idp_give_us_a_call_csc_otp
        }
      />
      <Text style={verificationStyles.paragraph}>{strings.idp_csc_otp_instruction}</Text>
      <CodeEntry
        entry={entry}
        label={strings.idp_csc_otp_instruction}
        testIDPrefix="idpMfaCscOtpScreen"
      />
    </VerificationPage>
  );
};
