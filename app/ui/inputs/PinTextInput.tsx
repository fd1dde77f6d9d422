import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { isPlatformAndroid } from '../../core/device/device';
import { toAsciiDigits } from '../../core/values/digits';
import { Branding, Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { ovTypography } from '../theme/typography';

const styles = StyleSheet.create({
  box: {
    borderColor: Colors.bodyTextLightGray,
    borderRadius: 4,
    borderWidth: 1,
    minHeight: 45,
    marginBottom: 12,
  },
  highlighted: { borderColor: Branding.primary.base.background },
  wrong: { borderColor: Branding.danger.base.background },
  input: {
    ...ovTypography('Body'),
    flex: 1,
    lineHeight: 16,
    marginHorizontal: 20,
    textAlign: 'center',
  },
});

/** Android opens no keyboard for a field that takes the focus while its screen still moves in. */
const ANDROID_FOCUS_DELAY = 200;

export type PinTextInputHandle = {
  /** Empties the field; its owner forgets the code by itself. */
  readonly clearTextInput: () => void;
  /** Gives up the focus, so that the keyboard closes. */
  readonly blur: () => void;
};

type PinTextInputProps = {
  /** What the phone may fill in; unless it is said, it neither offers nor keeps anything. */
  readonly autoComplete?: TextInputProps['autoComplete'];
  /** What is asked for, in the words that stand beside the field. */
  readonly accessibilityLabel: string;
  readonly testID?: string;
  readonly maxLength?: number;
  readonly placeholder?: string;
  readonly secureTextEntry?: boolean;
  readonly startUnfocused?: boolean;
  readonly highlightOnFocus?: boolean;
  readonly error?: boolean;
  readonly onTextChange: (text: string) => void;
  readonly ref?: Ref<PinTextInputHandle>;
};

export const PinTextInput = ({
  autoComplete = 'off',
  accessibilityLabel,
  testID,
  maxLength = 6,
  placeholder = '– – – – – –',
  secureTextEntry = true,
  startUnfocused = false,
  highlightOnFocus = false,
  error = false,
  onTextChange,
  ref,
}: PinTextInputProps) => {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [takesFirstFocus] = useState(!startUnfocused);

  useImperativeHandle(
    ref,
    () => ({
      clearTextInput: () => input.current?.clear(),
      blur: () => input.current?.blur(),
    }),
    [],
  );

  useEffect(() => {
    if (!takesFirstFocus) {
      return undefined;
    }
    const delay = isPlatformAndroid() ? ANDROID_FOCUS_DELAY : 0;
    const timer = setTimeout(() => input.current?.focus(), delay);
    return () => clearTimeout(timer);
  }, [takesFirstFocus]);

  return (
    <View
      style={[
        styles.box,
        isFocused && highlightOnFocus && styles.highlighted,
        error && styles.wrong,
      ]}
    >
      <TextInput
        accessibilityLabel={accessibilityLabel}
        autoComplete={autoComplete}
        keyboardType="number-pad"
        maxLength={maxLength}
        onBlur={() => setIsFocused(false)}
        onChangeText={text => onTextChange(toAsciiDigits(text))}
        onFocus={() => setIsFocused(true)}
        placeholder={placeholder}
        placeholderTextColor={Colors.emptyMessagesTextColour}
        ref={input}
        secureTextEntry={secureTextEntry}
        style={styles.input}
        testID={tID(testID)}
        underlineColorAndroid={Colors.contentBackground}
      />
    </View>
  );
};
