import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { isPlatformAndroid, isPlatformIOS } from '../../core/device/device';
import { Colors } from '../theme/colors';
import { FontMetrics, ovText } from '../theme/typography';
import { InputBox } from './InputBox';

const styles = StyleSheet.create({
  input: {
    ...ovText(FontMetrics.mediumFontSize, Colors.bodyTextVeryDark),
    minHeight: isPlatformIOS() ? 34 : 36,
    ...(isPlatformAndroid() && { paddingVertical: 0 }),
  },
  wrong: { color: Colors.inputErrorText },
  huge: { fontSize: FontMetrics.mediumFontSize + 30, minHeight: isPlatformIOS() ? 64 : 66 },
});

/** What owners of text, number and money fields may ask of the text field inside. */
export type TextFieldProps = {
  /** What is asked for, in the words that stand beside the field. */
  readonly accessibilityLabel: string;
  readonly autoFocus?: boolean;
  readonly placeholderText?: string;
  readonly returnKeyType?: TextInputProps['returnKeyType'];
  readonly onSubmitEditing?: () => void;
  readonly onBlur?: () => void;
};

type BoxedTextInputProps = TextFieldProps &
  Pick<TextInputProps, 'keyboardType' | 'onFocus' | 'testID' | 'textAlign'> & {
    readonly text: string;
    readonly onChangeText: (text: string) => void;
    readonly hasError: boolean;
    readonly hasWarning?: boolean;
    readonly isHuge?: boolean;
    readonly boxTestID?: string;
    readonly ref?: Ref<TextInput>;
  };

/** A short text in a thin frame. It takes whatever is typed; its owner says what is wrong. */
export const BoxedTextInput = ({
  text,
  hasError,
  hasWarning,
  isHuge = false,
  boxTestID,
  placeholderText,
  returnKeyType = 'done',
  onSubmitEditing,
  onBlur,
  ...textInputProps
}: BoxedTextInputProps) => (
  <InputBox hasError={hasError} hasWarning={hasWarning} testID={boxTestID}>
    <TextInput
      {...textInputProps}
      autoCorrect={false}
      maxLength={20}
      onBlur={() => onBlur?.()}
      onSubmitEditing={() => onSubmitEditing?.()}
      placeholder={placeholderText}
      placeholderTextColor={Colors.bodyText}
      returnKeyType={returnKeyType}
      style={[styles.input, isHuge && styles.huge, hasError && styles.wrong]}
      value={text}
    />
  </InputBox>
);
