import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_IDP_PHONE_OTP_ENTRY } from '../../core/navigation/routeNames';
import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import { isOutcomeUnknown, log } from '../../core/net/requests';
import { requireLaunchData } from '../../core/session/launchSlice';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk, RootState } from '../../core/store/types';
import { compareTexts } from '../../core/values/compareTexts';
import { getFirstValidString } from '../../core/values/texts';
import {
  idpPhoneOtpDeliveryReducer,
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

const selectTransactionId = (state: RootState) =>
  selectPhoneOtpCodeDeliveryRequestState(state).data?.multiFactorTransactionId;

/**
 * Has a code sent to a phone, one at a time, and asks for it, or tells why none comes. Leaving the pages
 * of it makes its answer void.
 */
export const requestPhoneOtpDelivery = (
  phone: OtpPhoneNumber,
  deliveryMethod: DeliveryMethod,
  routeProps: MidSessionMfaRouteProps,
): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    if (selectPhoneOtpCodeDeliveryRequestState(getState()).isRefreshing) {
      return;
    }
    dispatch(idpPhoneOtpDeliveryReducer.requestAction());
    dispatch(setPhoneOtpSelected(phone, deliveryMethod));
    const choice = selectPhoneOtpChoice(getState());
    const isAwaited = (state: RootState) =>
      selectPhoneOtpCodeDeliveryRequestState(state).isRefreshing &&
      selectPhoneOtpChoice(state) === choice;

    const send = async (): Promise<PhoneOtpDelivery> => {
      const launchData = requireLaunchData(getState());
      const { ok, data } = await deliverPhoneOtpRequest(launchData, phone, deliveryMethod);
      // Once there were too many requests, the code sent before is still the one to verify.
      const multiFactorTransactionId = getFirstValidString(
        data?.multiFactorTransactionId,
        data?.maxAttemptsReached ? selectTransactionId(getState()) : undefined,
      );
      if (!ok || !(data?.maxAttemptsReached || multiFactorTransactionId)) {
        throw new Error('No code was sent');
      }
      return { ...data, multiFactorTransactionId };
    };

    let delivery: PhoneOtpDelivery | undefined;
    try {
      delivery = await send().catch(async failure => {
        if (!isOutcomeUnknown(failure) || !isAwaited(getState())) {
          throw failure;
        }
        // The code that may be on its way has ended the one before, and cannot be verified itself.
        dispatch(idpPhoneOtpDeliveryReducer.responseAction({}));
        dispatch(idpPhoneOtpDeliveryReducer.requestAction());
        return send();
      });
    } catch (failure) {
      log('No code can be sent', failure);
    }

    await whenTransitionHasEnded();
    if (!isAwaited(getState())) {
      return;
    }
    if (!delivery) {
      dispatch(idpPhoneOtpDeliveryReducer.errorAction(strings.error_generic));
      showFailure(strings.idp_phone_otp_code_delivery_error_message);
      return;
    }
    const wasLost = selectIsPhoneOtpLost(getState());
    const earlierId = selectTransactionId(getState());
    dispatch(idpPhoneOtpDeliveryReducer.responseAction(delivery));
    const { multiFactorTransactionId, maxAttemptsReached } = delivery;
    if (multiFactorTransactionId && multiFactorTransactionId !== earlierId) {
      // Stays on the page of the code when that one has asked.
      pushScreen(SCREEN_IDP_PHONE_OTP_ENTRY, routeProps);
    }
    if (maxAttemptsReached) {
      showTooManyRequests();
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

export const resetPhoneOtpDeliveryRequest = idpPhoneOtpDeliveryReducer.resetAction;
