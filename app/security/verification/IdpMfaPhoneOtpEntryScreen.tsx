import { useEffect } from 'react';
import { Text } from 'react-native';

import { CONTACT_US, getBrandURL } from '../../core/brand/brandLinks';
import { strings } from '../../core/i18n/strings';
import { viewHasChanged } from '../../core/navigation/tapsAndDialogs';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_IDP_PHONE_OTP_ENTRY } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { BrandedSecondaryButton, LinkButton } from '../../ui/buttons/buttonVariants';
import { openLink } from '../../ui/html/openLink';
import { CodeEntry } from './CodeEntry';
import {
  getIsPhoneOtpVerificationDisabled,
  OTP,
  selectPhoneOtpCodeDeliveryRequestState,
} from './idpMultifactorAuthSlice';
import { requestAnotherPhoneOtp, resetPhoneOtpDeliveryRequest } from './phoneCodeActions';
import { useCodeEntry } from './useCodeEntry';
import { LOCKED_ACCOUNT } from './verificationAlert';
import { VerificationPage, verificationStyles } from './VerificationPage';

/** Asks for the code that was sent to a phone. */
export const IdpMfaPhoneOtpEntryScreen = (
  props: ScreenProps<typeof SCREEN_IDP_PHONE_OTP_ENTRY>,
) => {
  const dispatch = useAppDispatch();
  const entry = useCodeEntry(OTP, props);
  const isLocked = useAppSelector(getIsPhoneOtpVerificationDisabled);
  const { isRefreshing } = useAppSelector(selectPhoneOtpCodeDeliveryRequestState);

  useEffect(
    () => () => {
      dispatch(resetPhoneOtpDeliveryRequest());
    },
    [dispatch],
  );

  const requestAnother = () => {
    // Two fast taps ask for one code: a second one would make it void.
    viewHasChanged();
    entry.clearCode();
    void dispatch(requestAnotherPhoneOtp(getPassedNavigationProps(props.route)));
  };

  return (
    <VerificationPage title={strings.idp_verification_code}>
      <Text style={verificationStyles.paragraph}>{strings.idp_phone_otp_instructions}</Text>
      <CodeEntry
        entry={isLocked ? { ...entry, verify: async () => entry.tell(LOCKED_ACCOUNT) } : entry}
        // The code on its way takes the place of the one sent before.
        isDisabled={isRefreshing}
        label={strings.idp_phone_otp_instructions}
        testIDPrefix="idpMfaPhoneOtpEntryScreen"
      >
        <LinkButton
          isSentenceCase={false}
          onPress={requestAnother}
          showSpinner={isRefreshing}
          text={strings.tax_certification_2fa_otp_another_code}
        />
      </CodeEntry>
      <BrandedSecondaryButton
        onPress={() => openLink(getBrandURL(CONTACT_US))}
        text={strings.idp_contact_support}
      />
    </VerificationPage>
  );
};
