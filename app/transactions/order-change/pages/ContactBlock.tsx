import { Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { toAsciiDigits } from '../../../core/values/digits';
import { OvTextInput } from '../../../ui/inputs/OvTextInput';
import { TxStyles } from '../../framework/TxStyles';

type ContactBlockProps = {
  readonly phoneNumber: string | null;
  readonly onChange: (phoneNumber: string) => void;
};

/** Where the firm reaches the participant about the order. */
export const ContactBlock = ({ phoneNumber, onChange }: ContactBlockProps) => (
  <View>
    <View style={TxStyles.changeOrderPhoneNumberHeader}>
      <Text style={TxStyles.changeOrderPhoneNumberHeaderText}>{strings.txChange_contactInfo}</Text>
    </View>
    <View style={TxStyles.changeOrderPhoneNumberContainer}>
      <OvTextInput
        accessibilityLabel={strings.txChange_phoneNumber}
        keyboardType="phone-pad"
        onChange={text => onChange(toAsciiDigits(text))}
        placeholderText={strings.txChange_phoneNumber}
        value={phoneNumber ?? ''}
      />
    </View>
  </View>
);
