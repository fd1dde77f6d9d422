/*
 * Asks for the transaction PIN and hands it, with the props of the waiting transaction, to
 * verifyPinForHigherAccess, which opens that transaction or shows why it cannot. The typed digits
 * live in local state, while the busy flag comes from the store. The forgot button goes another
 * way: an alert first, then the reset of the PIN and the sign-out.
 */
import { useRef, useState } from 'react';
import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_TRANSACTION_PIN } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import { PrimaryButton, TertiaryButton } from '../../ui/buttons/buttonVariants';
import { onlyNumericCharacters } from '../../ui/inputs/onlyNumericCharacters';
import { PinTextInput, type PinTextInputHandle } from '../../ui/inputs/PinTextInput';
import { VerificationPage, verificationStyles } from '../verification/VerificationPage';
import { getBiometricFeature } from '../biometrics/biometricFeature';
import {
  resetPinAndSignOut,
  verifyPinForHigherAccess,
  type TransactionPinRouteProps,
} from './pinActions';
import { showForgotPINAlert, showPinInputError } from './pinAlerts';

/**
 * Declaration merging adds this route's props to the shared map, so they are declared beside the
 * screen that reads them.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    readonly [SCREEN_TRANSACTION_PIN]: TransactionPinRouteProps;
  }
}

/** Stands in front of the first transaction of somebody who signed in by biometrics. */
export const TransactionPinScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_TRANSACTION_PIN>) => {
  const dispatch = useAppDispatch();
  const isVerifying = useAppSelector(state => state.transactionPin.isRefreshing);
  const [pin, setPin] = useState('');
  const field = useRef<PinTextInputHandle>(null);

  const verify = async () => {
    // Input that fails this check is not sent and stays in the field to be corrected.
    if (!onlyNumericCharacters(pin)) {
      showPinInputError();
      return;
    }
    // The thunk catches a failed verification itself, so the clearing below follows a refused PIN
    // as well as an accepted one.
    await dispatch(verifyPinForHigherAccess(pin, navigation, getPassedNavigationProps(route)));
    // State and field are cleared separately because the field is given no value: setPin alone
    // would disable the button but leave the digits in place.
    setPin('');
    field.current?.clearTextInput();
  };

  return (
    <VerificationPage title={strings.txWorkflow_pin_screen_title}>
      <Text style={verificationStyles.paragraph}>
        {formatString(strings.txWorkflow_pin_screen_prompt_message, getBiometricFeature())}
      </Text>
      <PinTextInput
        accessibilityLabel={strings.txWorkflow_pin_screen_title}
        onTextChange={setPin}
        ref={field}
        testID="transactionPinInput"
      />
      <PrimaryButton
        isDisabled={isVerifying || pin === ''}
        onPress={() => void verify()}
        showSpinner={isVerifying}
        testID="transactionPinContinueButton"
        text={strings.button_continue}
      />
      <TertiaryButton
        onPress={() => showForgotPINAlert(() => void dispatch(resetPinAndSignOut()))}
        testID="transactionPinForgotButton"
        text={strings.txWorkflow_pin_screen_forgot_pin_button}
      />
    </VerificationPage>
  );
};
