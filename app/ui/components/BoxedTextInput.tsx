/*
 * Draws a controlled text field inside an InputBox frame. Typed text goes out through onChangeText
 * and stays only if the owner passes it back as text. Errors are judged by the owner too: hasError
 * recolours the text and is handed to the frame.
 */
import type { Ref } from 'react';
import { type ColorValue, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { isPlatformAndroid, isPlatformIOS } from '../../core/device/device';
import { Colors } from '../theme/colors';
import { FontMetrics } from '../theme/typography';
import { InputBox } from './InputBox';

/**
 * Android's own vertical padding is removed so that the text fits the fixed height.
 */
const styles = StyleSheet.create({
  input: {
    fontFamily: FontMetrics.normalFont,
    fontSize: FontMetrics.mediumFontSize,
    height: isPlatformIOS() ? 34 : 36,
    ...(isPlatformAndroid() && { paddingVertical: 0 }),
  },
  huge: { fontSize: FontMetrics.mediumFontSize + 30, height: isPlatformIOS() ? 64 : 66 },
});

/** What owners of text, number and money fields may ask of the text field inside. */
export type TextFieldProps = {
  readonly autoFocus?: boolean;
  readonly placeholderText?: string;
  readonly returnKeyType?: TextInputProps['returnKeyType'];
  readonly onSubmitEditing?: () => void;
  readonly onBlur?: () => void;
};

/**
 * The picked props and the ref reach the TextInput through the rest spread. Those set after the
 * spread win, such as the limit of 20 characters.
 */
type BoxedTextInputProps = TextFieldProps &
  Pick<
    TextInputProps,
    'accessibilityLabel' | 'keyboardType' | 'onFocus' | 'testID' | 'textAlign'
  > & {
    readonly text: string;
    readonly onChangeText: (text: string) => void;
    /**
     * Colours the text while there is no error, and the placeholder in either case.
     */
    readonly color: ColorValue;
    readonly hasError: boolean;
    /**
     * Goes to the frame only; the text keeps its colour.
     */
    readonly hasWarning?: boolean;
    readonly isHuge?: boolean;
    readonly boxTestID?: string;
    readonly ref?: Ref<TextInput>;
  };

/** A short text in a thin frame. It takes whatever is typed; its owner says what is wrong. */
export const BoxedTextInput = ({
  text,
  color,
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
      placeholderTextColor={color}
      returnKeyType={returnKeyType}
      style={[
        styles.input,
        isHuge && styles.huge,
        { color: hasError ? Colors.inputErrorText : color },
      ]}
      value={text}
    />
  </InputBox>
);
