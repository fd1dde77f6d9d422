/*
 * Passes the chosen PIN to createPinForAccount, which registers it with the service and then turns
 * biometric sign-in on. The modal closes through the callback given to that thunk or through the
 * cancel button. Unmounting dispatches leaveBiometricSetup, which clears the store flag that the
 * thunk checks after its request, so an answer that comes too late does not lead on to the
 * biometric prompt.
 */
import { useEffect, useRef, useState } from 'react';
import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { dismissModal, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_ZB_PIN_SETUP } from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { formatString } from '../../core/values/formatString';
import { PrimaryButton, TertiaryButton } from '../../ui/buttons/buttonVariants';
import { onlyNumericCharacters } from '../../ui/inputs/onlyNumericCharacters';
import { PinTextInput, type PinTextInputHandle } from '../../ui/inputs/PinTextInput';
import { LightPageStatusBar } from '../../ui/navigation/LightPageStatusBar';
import { SafeAreaWrapper } from '../../ui/pages/SafeAreaWrapper';
import { CommonStyles } from '../../ui/theme/styles';
import { VerificationPage, verificationStyles } from '../verification/VerificationPage';
import { getBiometricFeature } from '../biometrics/biometricFeature';
import { leaveBiometricSetup } from '../biometrics/platformBiometricToggle';
import { createPinForAccount } from './pinActions';
import { showPinInputError } from './pinAlerts';

/**
 * A minimum for the button: "12345" keeps it disabled, "123456" enables it. This check sets no
 * upper limit.
 */
const PIN_LENGTH = 6;

/** Has the participant choose the PIN that transactions ask for after a biometric sign-in. */
export const ZBPinSetupView = ({
  navigation,
}: Pick<ScreenProps<typeof SCREEN_ZB_PIN_SETUP>, 'navigation'>) => {
  const dispatch = useAppDispatch();
  const [pin, setPin] = useState('');
  // Disables the button while a creation is under way, so a second press cannot start another one.
  const [isCreating, setIsCreating] = useState(false);
  const field = useRef<PinTextInputHandle>(null);

  // However the screen is left, the setup does not go on without it.
  useEffect(() => () => dispatch(leaveBiometricSetup()), [dispatch]);

  // Serves the cancel button and the thunk alike; after a failed creation the thunk passes it on
  // to showBiometricEnrollmentError.
  const close = () => dismissModal(navigation);

  const create = async () => {
    if (!onlyNumericCharacters(pin)) {
      showPinInputError();
      return;
    }
    field.current?.blur();
    setIsCreating(true);
    // The thunk catches a failed creation, so the line below still runs, the spinner stops and the
    // button works for another try. The PIN is kept in state for that.
    await dispatch(createPinForAccount(pin, close));
    setIsCreating(false);
  };

  return (
    <SafeAreaWrapper hasBottomInset hasTopInset style={CommonStyles.basicContainer}>
      <LightPageStatusBar />
      <VerificationPage title={strings.zb_pin_setup_title}>
        <Text style={verificationStyles.paragraph}>
          {formatString(strings.zb_pin_setup_description, getBiometricFeature())}
        </Text>
        <PinTextInput
          accessibilityLabel={strings.zb_pin_setup_title}
          onTextChange={setPin}
          ref={field}
          testID="pinSetupInput"
        />
        <PrimaryButton
          isDisabled={isCreating || pin.length < PIN_LENGTH}
          onPress={() => void create()}
          showSpinner={isCreating}
          testID="pinSetupSetPinButton"
          text={strings.zb_pin_setup_set_pin_button}
        />
        <TertiaryButton
          onPress={close}
          testID="pinSetupCancelButton"
          text={strings.button_cancel}
        />
      </VerificationPage>
    </SafeAreaWrapper>
  );
};
