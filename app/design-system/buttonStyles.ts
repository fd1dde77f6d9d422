/*
 * Turns a theme, a variant and the danger flag into a set of button styles, then picks from that
 * set by the button's state. A complete style is built for each state that has colours; the two
 * pickers fall back to another one where a state has none. Both ask for disabled, pressed, hovered
 * and focused in this order, which keeps the box and its caption in step.
 */
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { growing } from '../ui/theme/styles';
import type { ButtonColors, ButtonVariant, Theme } from './Theme';

/**
 * The optional styles are absent without a variant, and those for hover and focus also when the
 * theme sets no text colour for that state.
 */
type ButtonStyles = {
  readonly button: ViewStyle;
  readonly buttonIcon: ViewStyle;
  readonly iconMarginLeft: ViewStyle;
  readonly iconMarginRight: ViewStyle;
  readonly buttonText: TextStyle;
  readonly buttonContainer: ViewStyle;
  readonly pressedButton?: ViewStyle;
  readonly pressedButtonText?: TextStyle;
  readonly hoveredButton?: ViewStyle;
  readonly hoveredButtonText?: TextStyle;
  readonly focusedButton?: ViewStyle;
  readonly focusedButtonText?: TextStyle;
  readonly disabledButton?: ViewStyle;
  readonly disabledButtonText?: TextStyle;
};

/**
 * Danger colours replace the variant's set as a whole and are not merged with it. Where a variant
 * has none, as in the phone theme, a danger button gets the normal colours.
 */
export const getButtonColors = (
  { colors }: Theme,
  variant: ButtonVariant | undefined,
  isDanger: boolean,
): ButtonColors | undefined => {
  const variantColors = variant && colors.button[variant];
  return (isDanger && variantColors?.danger) || variantColors;
};

/** Without a variant, a button looks the same in every state. */
export const createButtonStyles = (
  theme: Theme,
  variant: ButtonVariant | undefined,
  isDanger: boolean,
  width: DimensionValue | undefined,
): ButtonStyles => {
  const { button: metrics, focusedOutline, spacing, typography } = theme;
  const button: ViewStyle = { flexDirection: 'row', justifyContent: 'space-around', width };
  const buttonText: TextStyle = { ...typography.paragraphBold, ...metrics.buttonText };
  const base = {
    button,
    buttonIcon: { marginTop: 2 },
    iconMarginLeft: { marginLeft: spacing.s },
    iconMarginRight: { marginRight: spacing.s },
    buttonText,
    buttonContainer: { ...growing, alignItems: 'flex-start' },
  } satisfies ButtonStyles;

  const colors = getButtonColors(theme, variant, isDanger);
  // Without a variant there are no measures or colours to look up, so the button gets layout and
  // font but no padding, border or background.
  if (!variant || !colors) return StyleSheet.create(base);

  // Repeats layout and measures for each state, because a state's style may be used alone and not
  // on top of the normal one. A colour left out stays undefined: a disabled phone button has no
  // background.
  const box = (backgroundColor?: string, borderColor?: string): ViewStyle => ({
    ...button,
    ...metrics[variant],
    backgroundColor,
    borderColor,
  });
  const text = (color?: string): TextStyle => ({ ...buttonText, color });

  return StyleSheet.create({
    ...base,
    button: box(colors.background, colors.border),
    buttonText: text(colors.text),
    pressedButton: { ...box(colors.pressedBackground, colors.pressedBorder), ...focusedOutline },
    pressedButtonText: text(colors.pressedText),
    // Phones may have a mouse or keyboard too: there, a button keeps its normal colours.
    ...(colors.hoverText && {
      hoveredButton: box(colors.hoverBackground, colors.hoverBorder),
      hoveredButtonText: text(colors.hoverText),
    }),
    ...(colors.focusedText && {
      focusedButton: { ...box(colors.focusedBackground), ...focusedOutline },
      focusedButtonText: text(colors.focusedText),
    }),
    disabledButton: box(colors.disabledBackground, colors.disabledBorder),
    disabledButtonText: text(colors.disabledText),
  });
};

export type ButtonState = {
  readonly isPressed: boolean;
  readonly isHovered: boolean;
  readonly isFocused: boolean;
  readonly isDisabled: boolean;
  readonly isLoading: boolean;
};

export const getBoxStyle = (
  styles: ButtonStyles,
  { isPressed, isHovered, isFocused, isDisabled, isLoading }: ButtonState,
): StyleProp<ViewStyle> => {
  const { button, disabledButton, pressedButton, hoveredButton, focusedButton } = styles;
  if (isDisabled && disabledButton) return disabledButton;
  // A loading button keeps its normal box whatever the pointer or focus does, but disabled has
  // been checked before and wins.
  if (isLoading) return button;
  if (isPressed && pressedButton) return pressedButton;
  // The focus style lies beneath the other one, which overrides the values both set. What remains
  // visible of it is what the other lacks, such as the dashed outline.
  if (isHovered && hoveredButton) return [isFocused && focusedButton, hoveredButton];
  return [isFocused && focusedButton, button];
};

/**
 * Each caption style is complete, so the first match is returned alone. Loading plays no part
 * here.
 */
export const getCaptionStyle = (
  styles: ButtonStyles,
  { isPressed, isHovered, isFocused, isDisabled }: ButtonState,
): StyleProp<TextStyle> =>
  (isDisabled && styles.disabledButtonText) ||
  (isPressed && styles.pressedButtonText) ||
  (isHovered && styles.hoveredButtonText) ||
  (isFocused && styles.focusedButtonText) ||
  styles.buttonText;
