/*
 * Draws a labelled text field with an optional error line, and works with or without a value
 * controlled by the owner. Each edit is kept in a ref and passed to onChangeText; on leaving the
 * field, validateInput gets the controlled value or else the text in the ref. The field does not
 * judge the text itself: the red border and the message appear when the owner sets error.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { IconWithText, IconWithTextKind } from './IconWithText';
import { ErrorMark } from './statusIcons';
import type { Theme } from './Theme';
import { useStyles, useTheme } from './ThemeContext';
import { Typography } from './Typography';

/**
 * In React Native a height includes padding and border, so both are added twice to the height of
 * the text: 16 + 2 * (4 + 1) = 26 in the phone theme, 28 + 2 * (7 + 1) = 44 in the web theme.
 */
const buildStyles = ({ borders, colors, radii, spacing, typography }: Theme) => {
  const { base, danger } = colors.brandPalettesV1;
  return StyleSheet.create({
    container: { alignItems: 'flex-start' },
    label: { color: base.foregroundLight2, marginBottom: spacing.s },
    input: {
      ...typography.paragraph,
      borderColor: base.foregroundDark2,
      borderRadius: radii.s,
      borderWidth: borders.s,
      // The text alone is as high as the theme says.
      height: spacing.xl + 2 * (spacing.s + borders.s),
      lineHeight: spacing.l,
      paddingHorizontal: 10,
      paddingVertical: spacing.s,
      width: '100%',
    },
    wrongInput: { borderColor: danger.base.background, marginBottom: spacing.s },
  });
};

type TextInputFieldProps = {
  readonly label: string;
  readonly id?: string;
  readonly passedStyle?: { readonly container?: StyleProp<ViewStyle> };
  /**
   * When set, the owner has to pass each change back in, or the field returns to the old text.
   */
  readonly controlledValue?: string;
  readonly ariaLabel?: string;
  readonly placeholder?: string;
  readonly secureTextInput?: boolean;
  readonly defaultValue?: string;
  readonly error?: boolean;
  /**
   * If missing or empty, the word "Error" is shown instead.
   */
  readonly errorText?: string;
  readonly onChangeText?: (text: string) => void;
  /** Called with the text of the field when the participant leaves it. */
  readonly validateInput?: (text: string) => void;
};

export const TextInputField = ({
  label,
  id,
  passedStyle,
  controlledValue,
  ariaLabel,
  placeholder,
  secureTextInput = false,
  defaultValue,
  error = false,
  errorText,
  onChangeText,
  validateInput,
}: TextInputFieldProps) => {
  const styles = useStyles(buildStyles);
  const { foregroundDark2 } = useTheme().colors.brandPalettesV1.base;
  // A ref rather than state, because the text is needed only on leaving the field and typing need
  // not redraw it. It starts with the default, so leaving an untouched field validates the text it
  // shows.
  const typedText = useRef(defaultValue ?? '');

  return (
    <View style={[styles.container, passedStyle?.container]}>
      <Typography style={styles.label}>{` ${label} `}</Typography>
      <TextInput
        accessibilityLabel={ariaLabel}
        defaultValue={defaultValue}
        id={id}
        onBlur={() => validateInput?.(controlledValue ?? typedText.current)}
        onChangeText={text => {
          typedText.current = text;
          onChangeText?.(text);
        }}
        placeholder={placeholder}
        placeholderTextColor={foregroundDark2}
        secureTextEntry={secureTextInput}
        style={[styles.input, error && styles.wrongInput]}
        value={controlledValue}
      />
      {error && (
        <IconWithText
          Svg={ErrorMark}
          id={`${id}-error-message`}
          kind={IconWithTextKind.error}
          text={errorText || 'Error'}
        />
      )}
    </View>
  );
};
