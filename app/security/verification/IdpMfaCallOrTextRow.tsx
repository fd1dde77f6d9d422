import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { Button } from '../../ui/buttons/Button';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import {
  selectPhoneOtpChoice,
  TEXT_DELIVERY_METHOD,
  VOICE_DELIVERY_METHOD,
  type DeliveryMethod,
  type OtpPhoneNumber,
} from './idpMultifactorAuthSlice';
import { requestPhoneOtpDelivery } from './phoneCodeActions';
import type { MidSessionMfaRouteProps } from './routeProps';

const styles = StyleSheet.create({
  block: { marginBottom: 24 },
  number: { ...ovTypography('H6'), marginBottom: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
  buttonsInLines: { flexDirection: 'column' },
  half: { flex: 1 },
  box: {
    backgroundColor: Colors.lightButtonFillColor,
    borderColor: Colors.lightButtonBorderColor,
    borderWidth: 1,
    // As high as the other one when its label wraps.
    flexGrow: 1,
    minHeight: 52,
  },
  label: { ...ovTypography('Body'), ...ovFontStyle('bold') },
});

type IdpMfaCallOrTextRowProps = {
  readonly phone: OtpPhoneNumber;
  /** While a code is on its way, to whichever phone. */
  readonly isDisabled: boolean;
  readonly routeProps: MidSessionMfaRouteProps;
};

export const IdpMfaCallOrTextRow = ({
  phone,
  isDisabled,
  routeProps,
}: IdpMfaCallOrTextRowProps) => {
  const dispatch = useAppDispatch();
  const isEnlarged = useHasEnlargedTexts();
  const { phoneNumber, deliveryMethod } = useAppSelector(selectPhoneOtpChoice);

  const button = (method: DeliveryMethod, text: string, testID: string) => {
    const isOnItsWay =
      isDisabled && phoneNumber?.identifier === phone.identifier && deliveryMethod === method;

    return (
      <Button
        isDisabled={isDisabled && !isOnItsWay}
        isSentenceCase={false}
        onPress={() => void dispatch(requestPhoneOtpDelivery(phone, method, routeProps))}
        outerStyle={isEnlarged ? undefined : styles.half}
        showSpinner={isOnItsWay}
        spinnerColor={Colors.lightButtonSpinnerColor}
        style={styles.box}
        subject={phone.maskedPhoneNumber}
        testID={`${testID}-${phone.identifier}`}
        text={text}
        textStyle={styles.label}
      />
    );
  };

  return (
    <View style={styles.block}>
      <Text style={styles.number}>{phone.maskedPhoneNumber}</Text>
      <View style={[styles.buttons, isEnlarged && styles.buttonsInLines]}>
        {button(VOICE_DELIVERY_METHOD, strings.idp_phone_call, 'idpMfaCallButton')}
        {button(TEXT_DELIVERY_METHOD, strings.idp_text_message, 'idpMfaTextButton')}
      </View>
    </View>
  );
};
