/*
 * Connects a boxed text field to a string that its owner holds: edits go straight to `onChange`,
 * and the validator judges the string on each render, with a missing value counting as empty.
 */
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { BoxedTextInput, type TextFieldProps } from './BoxedTextInput';

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });

type OvTextInputProps = Omit<TextFieldProps, 'onBlur'> &
  Pick<TextInputProps, 'keyboardType'> & {
    readonly value?: string;
    readonly onChange: (text: string) => void;
    /** True means wrong. */
    readonly validator?: (text: string) => boolean;
  };

export const OvTextInput = ({
  value = '',
  onChange,
  validator,
  ...textFieldProps
}: OvTextInputProps) => (
  <View style={styles.row}>
    <BoxedTextInput
      {...textFieldProps}
      hasError={validator?.(value) === true}
      onChangeText={onChange}
      text={value}
    />
  </View>
);
