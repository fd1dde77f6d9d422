import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import { SCREEN_IDP_CALL_OR_TEXT } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { BrandedSecondaryButton } from '../../ui/buttons/buttonVariants';
import { Alert } from '../../ui/messages/Alert';
import { LoadingSpinnerWithText } from '../../ui/messages/LoadingSpinnerWithText';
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
import { showFailure, supportButton } from './phoneCodeAlerts';
import { useIdpMfaAndroidBackButtonHandler } from './useIdpMfaAndroidBackButtonHandler';
import { VerificationPage, verificationStyles } from './VerificationPage';

const styles = StyleSheet.create({
  note: { ...ovTypography('Tiny'), ...ovFontStyle('italic'), marginBottom: 12 },
});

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

/** Has a code sent to one of the participant's phones. */
export const IdpMfaCallOrTextScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_IDP_CALL_OR_TEXT>) => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsFetchingNumbersInProgress);
  const loadingError = useAppSelector(selectFetchingNumbersErrorType);
  const phones = useAppSelector(selectOtpPhoneNumbers);
  const barredPhones = useAppSelector(selectMoratoriumPhoneNumbers);
  const { isRefreshing } = useAppSelector(selectPhoneOtpCodeDeliveryRequestState);
  const isMidSession = useAppSelector(getIsMfaAtMidSession);
  useIdpMfaAndroidBackButtonHandler(navigation, isMidSession);

  const props = getPassedNavigationProps(route);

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
              isDisabled={isRefreshing}
              key={phone.identifier}
              phone={phone}
              routeProps={props}
            />
          ))}
          <IdpMfaMoratoriumNumbers phones={barredPhones} />
        </View>
      )}
    </VerificationPage>
  );
};
