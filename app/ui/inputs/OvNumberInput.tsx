/*
 * Edits a number as text and marks it when the rules reject it. Edits go to the owner as a new
 * `UnparsedNumber` and return through `value`; the refs here concern only the focus. The box
 * receives `autoFocus` directly, and an effect handles the case where it is turned on after
 * mounting.
 */
import { useEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, type TextInput, View } from 'react-native';
import { UnparsedNumber } from '../../core/values/unparsed';
import { type AmountRules, isNumberWrong } from './amountErrors';
import { amountKeyboard } from './amountKeyboard';
import { BoxedTextInput, type TextFieldProps } from './BoxedTextInput';

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });

/** A field that has the focus already gives it up first, so that the keyboard comes back. */
const REFOCUS_DELAY = 100;

type OvNumberInputProps = TextFieldProps &
  AmountRules<UnparsedNumber> & {
    readonly value: UnparsedNumber;
    readonly onChange: (value: UnparsedNumber) => void;
    /** Gets the field whenever it takes the focus, to bring it into view. */
    readonly scrollToFirstLotWithError?: (field: HostInstance) => void;
  };

export const OvNumberInput = ({
  value,
  onChange,
  disallowNegative,
  disallowZero,
  maxValue,
  validator,
  autoFocus = false,
  scrollToFirstLotWithError,
  ...textFieldProps
}: OvNumberInputProps) => {
  const input = useRef<TextInput>(null);
  // Starts with the first value of the prop, so the effect doesn't refocus on mount.
  const wasAutoFocus = useRef(autoFocus);
  const hasError = isNumberWrong(value, { disallowNegative, disallowZero, maxValue, validator });

  useEffect(() => {
    // Must be worked out before the next line overwrites the ref. Going from false to true
    // refocuses; going back to false just records the value.
    const isTurnedOn = autoFocus && !wasAutoFocus.current;
    wasAutoFocus.current = autoFocus;
    if (!isTurnedOn) {
      return undefined;
    }
    input.current?.blur();
    const timer = setTimeout(() => input.current?.focus(), REFOCUS_DELAY);
    // Drops a focus still waiting when `autoFocus` changes or the field unmounts.
    return () => clearTimeout(timer);
  }, [autoFocus]);

  return (
    <View style={styles.row}>
      <BoxedTextInput
        {...textFieldProps}
        autoFocus={autoFocus}
        hasError={hasError}
        keyboardType={amountKeyboard()}
        onChangeText={text => onChange(new UnparsedNumber(text))}
        onFocus={() => input.current && scrollToFirstLotWithError?.(input.current)}
        ref={input}
        testID="numberInput"
        text={value.rawText}
      />
    </View>
  );
};
