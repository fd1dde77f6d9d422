import { useEffect, useEffectEvent, useRef } from 'react';
import { Alert, type AlertButton, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import {
  getPassedNavigationProps,
  pushScreen,
  resetStackToScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import {
  SCREEN_IDP_CALL_OR_TEXT,
  SCREEN_IDP_CONTACT_US,
  SCREEN_IDP_PHONE_OTP_ENTRY,
} from '../../core/navigation/routeNames';
import { useIdpMfaAndroidBackButtonHandler } from '../../core/navigation/useIdpMfaAndroidBackButtonHandler';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { BrandedSecondaryButton } from '../../ui/buttons/buttonVariants';
import { LoadingSpinnerWithText } from '../../ui/messages/LoadingSpinnerWithText';
import { openSupportPage } from '../../ui/html/openSupportPage';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { IdpMfaCallOrTextRow } from './IdpMfaCallOrTextRow';
import { IdpMfaMoratoriumNumbers } from './IdpMfaMoratoriumNumbers';
import {
  selectFetchingNumbersErrorType,
  selectIsFetchingNumbersInProgress,
  selectMoratoriumPhoneNumbers,
  selectOtpPhoneNumbers,
  selectPhoneOtpCodeDeliveryRequestState,
  setFetchingNumbersError,
} from './idpMultifactorAuthSlice';
import { getIsMfaAtMidSession, nextMfaStep } from './mfaSteps';
import { getOtpPhoneNumbers, resetPhoneOtpDeliveryRequest } from './phoneCodeActions';
import { VerificationPage, verificationStyles } from './VerificationPage';

const styles = StyleSheet.create({
  note: { ...ovTypography('Tiny'), ...ovFontStyle('italic'), marginBottom: 12 },
});

const okButton = (): AlertButton => ({ text: strings.button_ok, style: 'cancel' });

const supportButton = (): AlertButton => ({
  text: strings.general_openSupportPageSentenceCase,
  onPress: openSupportPage,
});

const showFailure = (message: string): void =>
  Alert.alert(strings.idp_external_service_error_title, message, [okButton(), supportButton()], {
    cancelable: false,
  });

const showTooManyRequests = (): void =>
  Alert.alert(
    strings.idp_too_many_requests_alert_title,
    strings.idp_too_many_requests_alert_message,
    [{ ...okButton(), onPress: () => resetStackToScreen(SCREEN_IDP_CONTACT_US, {}) }],
    { cancelable: false },
  );

const showHelp = (isMidSession: boolean, onOtherWay: () => void): void =>
  Alert.alert(
    isMidSession ? strings.idp_need_help_title : strings.idp_need_help_signing_in_title,
    isMidSession ? strings.idp_need_help_message : strings.idp_need_help_signing_in_message,
    [
      { text: strings.button_cancel, style: 'cancel' },
      supportButton(),
      {
        text: isMidSession
          ? strings.idp_verify_another_way_button
          : strings.idp_sign_in_another_way_button_sentence_case,
        onPress: onOtherWay,
      },
    ],
    { cancelable: true },
  );

/** Has a code sent to one of the participant's phones, also for the page with the code above it. */
export const IdpMfaCallOrTextScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_IDP_CALL_OR_TEXT>) => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsFetchingNumbersInProgress);
  const loadingError = useAppSelector(selectFetchingNumbersErrorType);
  const phones = useAppSelector(selectOtpPhoneNumbers);
  const barredPhones = useAppSelector(selectMoratoriumPhoneNumbers);
  const delivery = useAppSelector(selectPhoneOtpCodeDeliveryRequestState);
  const isMidSession = useAppSelector(getIsMfaAtMidSession);
  const isTransitioning = useAppSelector(state => state.navigation.isTransitioning);
  useIdpMfaAndroidBackButtonHandler(navigation, isMidSession);

  const props = getPassedNavigationProps(route);
  const transactionId = delivery.data?.multiFactorTransactionId;
  const hasTooManyRequests = delivery.data?.maxAttemptsReached ?? false;

  useEffect(() => {
    void dispatch(getOtpPhoneNumbers());
    return () => {
      dispatch(resetPhoneOtpDeliveryRequest());
    };
  }, [dispatch]);

  useEffect(() => {
    if (loadingError) {
      showFailure(strings.idp_phone_otp_fetch_phone_numbers_error_message);
      dispatch(setFetchingNumbersError(false, null));
    }
  }, [dispatch, loadingError]);

  const enteredFor = useRef<string>(undefined);
  const enterCode = useEffectEvent(() => {
    enteredFor.current = transactionId;
    if (transactionId) {
      // Returns to the page of the code when it is open already.
      pushScreen(SCREEN_IDP_PHONE_OTP_ENTRY, props);
    }
  });
  useEffect(() => {
    // While this page still moves in, the next one could not be opened.
    if (!isTransitioning && transactionId !== enteredFor.current) {
      enterCode();
    }
  }, [isTransitioning, transactionId]);

  useEffect(() => {
    if (hasTooManyRequests) {
      showTooManyRequests();
    } else if (delivery.error) {
      showFailure(strings.idp_phone_otp_code_delivery_error_message);
    }
  }, [delivery.error, hasTooManyRequests]);

  const tryAnotherWay = () => {
    // A code still on its way would lead back here.
    dispatch(resetPhoneOtpDeliveryRequest());
    dispatch(nextMfaStep(SCREEN_IDP_CALL_OR_TEXT, props));
  };

  return (
    <VerificationPage
      footer={
        <BrandedSecondaryButton
          onPress={() => showHelp(isMidSession, tryAnotherWay)}
          text={
            isMidSession
              ? strings.idp_other_options_button_mid_session_mfa
              : strings.idp_other_options_button
          }
        />
      }
      footerNote={<Text style={styles.note}>{strings.idp_call_or_text_disclaimer}</Text>}
      title={strings.tax_certification_verify_identity}
    >
      <Text style={verificationStyles.paragraph}>
        {strings.idp_verify_your_identity_description}
      </Text>
      {isLoading ? (
        <LoadingSpinnerWithText text={strings.idp_getting_otp_numbers} textAlign="center" />
      ) : (
        <View>
          {phones.map(phone => (
            <IdpMfaCallOrTextRow
              isDisabled={delivery.isRefreshing}
              key={phone.identifier}
              phone={phone}
            />
          ))}
          <IdpMfaMoratoriumNumbers phones={barredPhones} />
        </View>
      )}
    </VerificationPage>
  );
};
