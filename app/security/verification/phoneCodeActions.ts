import { strings } from '../../core/i18n/strings';
import { log } from '../../core/log';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_IDP_PHONE_OTP_ENTRY } from '../../core/navigation/routeNames';
import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import { requireLaunchData } from '../../core/session/launchSlice';
import { forWholeSession } from '../../core/store/actionFunctions';
import { isRefusal } from '../../core/store/submitChange';
import type { AppThunk } from '../../core/store/types';
import { compareTexts } from '../../core/values/compareTexts';
import { getFirstValidString } from '../../core/values/texts';
import { isStringPresent } from '../../core/values/valueTests';
import {
  idpPhoneOtpDeliveryRequest,
  selectIsPhoneOtpLost,
  selectPhoneOtpChoice,
  selectPhoneOtpCodeDeliveryRequestState,
  setFetchingNumbersError,
  setFetchingNumbersInProgress,
  setOtpPhoneNumbers,
  setPhoneOtpSelected,
  type DeliveryMethod,
  type OtpPhoneNumber,
  type PhoneOtpDelivery,
} from './idpMultifactorAuthSlice';
import { showCodeReplaced, showFailure, showTooManyRequests } from './phoneCodeAlerts';
import type { MidSessionMfaRouteProps } from './routeProps';
import { deliverPhoneOtpRequest, getOtpPhoneNumbersRequest } from './verificationApi';

/** By the digits that show. */
export const sortArrayOfOtpPhoneNumbers = (phones: readonly OtpPhoneNumber[] | undefined) => {
  const shownDigits = ({ maskedPhoneNumber = '' }: OtpPhoneNumber) =>
    maskedPhoneNumber.replaceAll('*', '');
  return phones && [...phones].sort((a, b) => compareTexts(shownDigits(a), shownDigits(b)));
};

/** Asks which phones of the participant's profile can receive a code. */
export const getOtpPhoneNumbers = (): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    dispatch(setFetchingNumbersInProgress(true));
    try {
      const { ok, code, data } = await getOtpPhoneNumbersRequest(requireLaunchData(getState()));
      if (!ok) {
        const errorType = getFirstValidString(code, 'getOtpPhoneNumbersRequest failed.');
        dispatch(setFetchingNumbersError(true, errorType));
      } else if (data) {
        dispatch(
          setOtpPhoneNumbers({
            availablePhoneNumbers: sortArrayOfOtpPhoneNumbers(data.availablePhoneNumbers),
            unavailablePhoneNumbers: sortArrayOfOtpPhoneNumbers(data.unavailablePhoneNumbers),
          }),
        );
      }
    } catch (failure) {
      log('The phone numbers cannot be loaded', failure);
      dispatch(setFetchingNumbersError(true, 'getOtpPhoneNumbersRequest threw an exception.'));
    }
    dispatch(setFetchingNumbersInProgress(false));
  });

/**
 * Has a code sent to a phone, one at a time, and asks for it, or tells why none comes. From then on no code
 * sent before counts, unless the service says that it has sent none. Leaving the pages of it makes its
 * answer void.
 */
export const requestPhoneOtpDelivery = (
  phone: OtpPhoneNumber,
  deliveryMethod: DeliveryMethod,
  routeProps: MidSessionMfaRouteProps,
): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    const { isRefreshing, data: earlier } = selectPhoneOtpCodeDeliveryRequestState(getState());
    if (isRefreshing) {
      return;
    }
    dispatch(idpPhoneOtpDeliveryRequest.requestAction());
    dispatch(setPhoneOtpSelected(phone, deliveryMethod));
    const choice = selectPhoneOtpChoice(getState());

    let delivery: PhoneOtpDelivery = {};
    let hasSentNone = false;
    try {
      delivery = await deliverPhoneOtpRequest(requireLaunchData(getState()), phone, deliveryMethod);
      hasSentNone = !!delivery.maxAttemptsReached;
    } catch (failure) {
      log('No code can be sent', failure);
      hasSentNone = isRefusal(failure);
    }

    await whenTransitionHasEnded();
    const isAwaited =
      selectPhoneOtpCodeDeliveryRequestState(getState()).isRefreshing &&
      selectPhoneOtpChoice(getState()) === choice;
    if (!isAwaited) {
      return;
    }
    const wasLost = selectIsPhoneOtpLost(getState());
    const isSent = isStringPresent(delivery.multiFactorTransactionId);
    dispatch(
      idpPhoneOtpDeliveryRequest.responseAction(!isSent && hasSentNone ? earlier : delivery),
    );
    if (isSent) {
      // Stays on the page of the code when that one has asked.
      pushScreen(SCREEN_IDP_PHONE_OTP_ENTRY, routeProps);
    }
    if (delivery.maxAttemptsReached) {
      showTooManyRequests();
    } else if (!isSent) {
      showFailure(strings.idp_phone_otp_code_delivery_error_message);
    } else if (wasLost) {
      showCodeReplaced();
    }
  });

/** To the same phone, in the same way. */
export const requestAnotherPhoneOtp =
  (routeProps: MidSessionMfaRouteProps): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { phoneNumber, deliveryMethod } = selectPhoneOtpChoice(getState());
    if (phoneNumber && deliveryMethod) {
      await dispatch(requestPhoneOtpDelivery(phoneNumber, deliveryMethod, routeProps));
    }
  };

export const resetPhoneOtpDeliveryRequest = idpPhoneOtpDeliveryRequest.resetAction;
