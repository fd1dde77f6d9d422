/*
 * Renders a labelled text field with an optional description, prefix and suffix, and decides which
 * single message stands below it. The text belongs to the owner: typing goes out through
 * onChangeText and is expected back as value, which is checked against the rules on each render.
 * The message comes either from the owner's errorMessage or from a broken rule, and userHasTyped
 * switches between the two. Typing sets that flag; a new errorMessage or the end of a reset clears
 * it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isPlatformIOS } from '../../core/device/device';
import { toAsciiDigits } from '../../core/values/digits';
import { isStringPresent } from '../../core/values/valueTests';
import { amountWidth, roomInCard, scaleToFit } from '../theme/amountWidth';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { FontMetrics, ovFontStyle, ovTypography } from '../theme/typography';
import { ErrorMessage } from './ErrorMessage';
import type { FormLink } from './formLink';
import { Label } from './Label';
import { type FormValidationRule, resolveValidationRules } from './validationRules';

const styles = StyleSheet.create({
  description: {
    ...ovTypography('Tiny'),
    ...ovFontStyle('italic'),
    color: '#5b6f73',
    marginBottom: 8,
    marginTop: -2,
  },
  row: { flexDirection: 'row', minHeight: 36 },
  prefix: { ...ovTypography('Body'), marginRight: 8, paddingTop: 9 },
  suffix: { ...ovTypography('Body'), marginLeft: 8, paddingTop: 9 },
  input: {
    ...ovTypography('Body'),
    backgroundColor: Colors.contentBackground,
    borderColor: Colors.cardBorderColor,
    borderRadius: 4,
    borderWidth: 1,
    flex: 1,
    lineHeight: 16,
    minHeight: 44,
    minWidth: 0,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  multiline: { lineHeight: 24, textAlignVertical: 'top' },
  focused: { borderColor: '#007eb3', boxShadow: '0 0 4px rgba(102, 177, 209, 0.5)' },
  wrong: { backgroundColor: 'rgba(233, 135, 135, 0.5)', borderColor: Colors.errorIconColor },
  focusedAndWrong: { boxShadow: '0 0 4px rgba(233, 135, 135, 0.5)' },
});

/** Of what stands in an empty field: it has one line, and in large texts would be cut. */
const placeholderSize = (placeholder: string): TextStyle => {
  // The text is measured at the same size that is then scaled. If the two differed, the factor
  // would not fit the text.
  const { largeFontSize } = FontMetrics;
  return {
    fontSize: largeFontSize * scaleToFit(amountWidth(placeholder, largeFontSize), roomInCard()),
  };
};

export const FORM_FIELD_INPUT_TYPE_TEXT = 'TEXT';
export const FORM_FIELD_INPUT_TYPE_INTEGER = 'INTEGER';
export const FORM_FIELD_INPUT_TYPE_FLOAT = 'FLOAT';

export type FormFieldInputType =
  | typeof FORM_FIELD_INPUT_TYPE_TEXT
  | typeof FORM_FIELD_INPUT_TYPE_INTEGER
  | typeof FORM_FIELD_INPUT_TYPE_FLOAT;

const keyboardOf = (inputFieldType: FormFieldInputType): KeyboardTypeOptions => {
  // FLOAT gets the general keyboard as well, so an owner that wants a decimal pad has to pass
  // keyboardType itself.
  if (inputFieldType !== FORM_FIELD_INPUT_TYPE_INTEGER) {
    return 'default';
  }
  return isPlatformIOS() ? 'number-pad' : 'numeric';
};

export type InputFieldHandle = {
  /** Takes the focus, for owners that move it from field to field. */
  readonly onFocus: () => void;
};

/**
 * Other props of TextInput are passed through, but spread first, so the field's own settings win.
 * The two omitted callbacks are declared again without an event, and style is split into one for
 * the input and one for the whole block.
 */
type InputFieldProps = Omit<TextInputProps, 'onFocus' | 'onSubmitEditing' | 'style'> & {
  readonly label?: string;
  readonly link?: FormLink;
  readonly onLinkPress?: () => void;
  readonly isOptional?: boolean;
  readonly description?: string;
  readonly prefix?: string;
  readonly suffix?: string;
  readonly validationRules?: readonly FormValidationRule[];
  /** The answer to the value; shown until the participant types, and each time that there is a new one. */
  readonly errorMessage?: string;
  readonly inputFieldType?: FormFieldInputType;
  /**
   * Applied after the field's own styles, so it can override them, even the colours of an error.
   * Only the placeholder's font size comes later.
   */
  readonly innerInputStyle?: StyleProp<TextStyle>;
  readonly outerStyle?: StyleProp<ViewStyle>;
  /** Called once, when the field is first shown. */
  readonly getRef?: (field: InputFieldHandle) => void;
  /** True while the value is being sent: the answer's message shows again afterwards. */
  readonly shouldResetValidationErrors?: boolean;
  readonly onFocus?: () => void;
  readonly onSubmitEditing?: () => void;
};

export const InputField = ({
  label,
  accessibilityLabel = label,
  link,
  onLinkPress,
  isOptional,
  description,
  prefix,
  suffix,
  value,
  placeholder,
  validationRules = [],
  errorMessage,
  inputFieldType = FORM_FIELD_INPUT_TYPE_TEXT,
  keyboardType = keyboardOf(inputFieldType),
  multiline = false,
  testID,
  innerInputStyle,
  outerStyle,
  getRef,
  shouldResetValidationErrors = false,
  onFocus,
  onBlur,
  onSubmitEditing,
  onChangeText,
  ...textInputProps
}: InputFieldProps) => {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [userHasTyped, setUserHasTyped] = useState(false);
  // Holds the flag of the render before, so that a change can be noticed while rendering. Starting
  // from the prop keeps the first render from counting as a change.
  const [wasResetting, setWasResetting] = useState(shouldResetValidationErrors);
  const [knownErrorMessage, setKnownErrorMessage] = useState(errorMessage);

  // Setting state during a render makes React render again at once. The setter has to stay in this
  // branch and make both values equal, or the renders would never end.
  if (shouldResetValidationErrors !== wasResetting) {
    setWasResetting(shouldResetValidationErrors);
    // Still the old value in this render, so this runs when the flag falls from true to false. It
    // brings back an answer with the same wording as the last one, which the comparison of
    // messages below cannot notice.
    if (wasResetting) {
      setUserHasTyped(false);
    }
  }

  // Catches an answer whose wording changed. One that was merely cleared leaves userHasTyped
  // alone, so a broken rule stays visible.
  if (errorMessage !== knownErrorMessage) {
    setKnownErrorMessage(errorMessage);
    if (isStringPresent(errorMessage)) {
      setUserHasTyped(false);
    }
  }

  // The effect event lets the effect run with an empty dependency list and still call getRef. The
  // handle looks up the input when it is used, not when it is made, so it does nothing once the
  // input is gone.
  const handOver = useEffectEvent(() => getRef?.({ onFocus: () => input.current?.focus() }));
  useEffect(() => handOver(), []);

  // A missing value is checked as empty text. Only the first broken rule is taken; the others wait
  // until it is met.
  const [brokenRule] = resolveValidationRules(value ?? '', validationRules);
  // A half-typed value is not reported: the rule speaks up once the focus is gone.
  const ruleMessage = isFocused ? undefined : brokenRule;
  // With the value "12x", a rule for digits and the answer "Unknown account", the answer shows
  // first, typing clears it, and leaving the field shows the rule's message. Before anything is
  // typed a broken rule stays hidden, even in a field that was entered and left.
  const message = userHasTyped ? ruleMessage : errorMessage;
  const isWrong = isStringPresent(message);

  return (
    <View style={outerStyle}>
      <Label isOptional={isOptional} label={label} link={link} onLinkPress={onLinkPress} />
      {isStringPresent(description) && <Text style={styles.description}>{description}</Text>}
      <View style={styles.row}>
        {isStringPresent(prefix) && <Text style={styles.prefix}>{prefix}</Text>}
        <TextInput
          {...textInputProps}
          accessibilityHint={message}
          accessibilityLabel={accessibilityLabel}
          autoCorrect={false}
          keyboardType={keyboardType}
          multiline={multiline}
          onBlur={event => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          onChangeText={text => {
            // Set even if the owner refuses the change, so the old answer goes away with the first
            // key.
            setUserHasTyped(true);
            // Number fields hand on the converted text, so owner and rules work with that form
            // once it comes back as value.
            onChangeText?.(
              inputFieldType === FORM_FIELD_INPUT_TYPE_TEXT ? text : toAsciiDigits(text),
            );
          }}
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onSubmitEditing={() => {
            onSubmitEditing?.();
            // Counts the field as left right after submitting, so a broken rule can show without
            // waiting for the blur event.
            setIsFocused(false);
          }}
          placeholder={placeholder}
          placeholderTextColor="#5b6f73"
          ref={input}
          style={[
            styles.input,
            multiline && styles.multiline,
            isFocused && styles.focused,
            isWrong && styles.wrong,
            isFocused && isWrong && styles.focusedAndWrong,
            innerInputStyle,
            placeholder && value === '' && placeholderSize(placeholder),
          ]}
          testID={tID(testID)}
          value={value}
        />
        {isStringPresent(suffix) && <Text style={styles.suffix}>{suffix}</Text>}
      </View>
      <ErrorMessage message={message} />
    </View>
  );
};
