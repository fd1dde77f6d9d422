/*
 * Draws a themed button with a caption and an optional icon on either side, or a spinner in their
 * place while loading. The style sheet depends on theme, variant, danger and width and is
 * memoized. Which of its styles apply depends on the interaction: what the pressable reports is
 * joined with the focus kept here and the flags from the props, and the helpers of buttonStyles
 * turn that into box and caption styles.
 */
import { type ComponentType, useMemo, useState } from 'react';
import {
  type DimensionValue,
  type PressableProps,
  type StyleProp,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import type { ColorText } from '../../packages/utility/colors';
import { Pressable } from '../ui/buttons/touchables';
import { repeatMessages } from '../ui/messages/AnnouncedView';
import {
  type ButtonState,
  createButtonStyles,
  getBoxStyle,
  getButtonColors,
  getCaptionStyle,
} from './buttonStyles';
import { LoadingSpinner } from './LoadingSpinner';
import { SvgPlacement } from './SvgPlacement';
import type { ButtonVariant } from './Theme';
import { useTheme } from './ThemeContext';

type ButtonProps = {
  readonly label: string;
  readonly onPress: NonNullable<PressableProps['onPress']>;
  readonly onFocus?: PressableProps['onFocus'];
  readonly onBlur?: PressableProps['onBlur'];
  /**
   * Replaces caption and icon with a spinner and blocks presses just as isDisabled does.
   */
  readonly isLoading?: boolean;
  readonly isDisabled?: boolean;
  readonly buttonVariant?: ButtonVariant;
  readonly isDanger?: boolean;
  readonly Svg?: ComponentType;
  readonly svgPlacement?: SvgPlacement;
  readonly spinnerColor?: ColorText;
  readonly width?: DimensionValue;
  readonly ariaLabel?: string;
  /**
   * Comes last in the container's style array, so it overrides the themed values.
   */
  readonly passedStyles?: { readonly buttonContainer?: StyleProp<ViewStyle> };
};

/** What a pressable reports of itself; only a browser knows of a pointer above it. */
type Interaction = { readonly pressed: boolean; readonly hovered?: boolean };

export const Button = ({
  label,
  onPress,
  onFocus,
  onBlur,
  isLoading = false,
  isDisabled = false,
  buttonVariant,
  isDanger = false,
  Svg,
  svgPlacement = SvgPlacement.LEFT,
  spinnerColor,
  width,
  ariaLabel,
  passedStyles,
}: ButtonProps) => {
  const theme = useTheme();
  // Interaction carries no focus, so it is followed through onFocus and onBlur and added by
  // stateOf.
  const [isFocused, setIsFocused] = useState(false);
  const styles = useMemo(
    () => createButtonStyles(theme, buttonVariant, isDanger, width),
    [theme, buttonVariant, isDanger, width],
  );
  const colors = getButtonColors(theme, buttonVariant, isDanger);

  // A missing hovered counts as false.
  const stateOf = ({ pressed, hovered = false }: Interaction): ButtonState => ({
    isPressed: pressed,
    isHovered: hovered,
    isFocused,
    isDisabled,
    isLoading,
  });

  const renderContent = (interaction: Interaction) => {
    if (isLoading) {
      // The caller's colour comes first, then the one of the variant, and white when there are no
      // colours for it.
      const color = spinnerColor ?? (colors ? colors.spinnerColor : '#FFFFFF');
      return <LoadingSpinner color={color} size="small" />;
    }
    const isIconLeft = svgPlacement === SvgPlacement.LEFT;
    // The margin lies on the side that faces the caption: an icon on the left gets its margin on
    // the right. Without an Svg this is undefined and neither slot draws anything.
    const icon = Svg && (
      <View
        style={[styles.buttonIcon, isIconLeft ? styles.iconMarginRight : styles.iconMarginLeft]}
      >
        <Svg />
      </View>
    );
    return (
      <>
        {isIconLeft && icon}
        <Text style={getCaptionStyle(styles, stateOf(interaction))}>{label}</Text>
        {!isIconLeft && icon}
      </>
    );
  };

  return (
    <View
      accessibilityLabel={ariaLabel}
      style={[styles.buttonContainer, passedStyles?.buttonContainer]}
    >
      <Pressable
        accessibilityRole="button"
        disabled={isDisabled || isLoading}
        onBlur={event => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        onFocus={event => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onPress={event => {
          // A press ends the focused look without waiting for a blur. repeatMessages runs once the
          // caller's handler has returned, so not at all if that throws; a promise from the
          // handler is not awaited.
          setIsFocused(false);
          onPress(event);
          repeatMessages();
        }}
        style={interaction => getBoxStyle(styles, stateOf(interaction))}
      >
        {renderContent}
      </Pressable>
    </View>
  );
};
