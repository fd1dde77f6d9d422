/*
 * Draws an icon beside a text, both in the same colour. The colour comes from the override or else
 * from the kind, and goes into the memoized text style and into the icon's fill.
 */
import { type ComponentType, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import type { ColorText } from '../../packages/utility/colors';
import { growing } from '../ui/theme/styles';
import type { Theme } from './Theme';
import { useTheme } from './ThemeContext';
import { Typography } from './Typography';

/**
 * The constant gives the values at run time and the type of the same name their union, so both
 * IconWithTextKind.error and 'error' are accepted.
 */
export const IconWithTextKind = {
  normal: 'normal',
  heading: 'heading',
  error: 'error',
  warning: 'warning',
} as const;

export type IconWithTextKind = (typeof IconWithTextKind)[keyof typeof IconWithTextKind];

const colorOf = (kind: IconWithTextKind, { colors }: Theme): ColorText | undefined => {
  const { danger, warning, primary } = colors.brandPalettesV1;
  switch (kind) {
    case 'error':
      return danger.base.background;
    case 'warning':
      return warning.base.background;
    case 'normal':
      return primary.darkest.background;
    // A heading has no colour of its own, so unless one is passed in, the text style and the fill
    // go without.
    case 'heading':
      return undefined;
  }
};

/**
 * Spreading undefined adds nothing: without a colour the style has no color key that could
 * override the one from Typography.
 */
const buildStyles = ({ iconSize, radii, spacing }: Theme, color: ColorText | undefined) =>
  StyleSheet.create({
    row: { ...growing, borderRadius: radii.m, flexDirection: 'row' },
    icon: { height: iconSize.s, marginRight: spacing.s, marginTop: 1, width: iconSize.s },
    text: { flexShrink: 1, ...(color && { color }) },
  });

type IconWithTextProps = {
  readonly id?: string;
  readonly Svg: ComponentType<SvgProps>;
  readonly text: string;
  readonly kind: IconWithTextKind;
  readonly ariaLabel?: string;
  /**
   * Wins over the kind, for text and icon alike.
   */
  readonly overrideColor?: ColorText;
};

export const IconWithText = ({
  id,
  Svg,
  text,
  kind,
  ariaLabel,
  overrideColor,
}: IconWithTextProps) => {
  const theme = useTheme();
  const color = overrideColor ?? colorOf(kind, theme);
  // The colour is a dependency because the text style contains it; a change of kind that ends in
  // the same colour rebuilds nothing.
  const styles = useMemo(() => buildStyles(theme, color), [theme, color]);

  return (
    <View accessibilityLabel={ariaLabel} id={id} style={styles.row}>
      <View style={styles.icon}>
        <Svg fill={color} />
      </View>
      <Typography style={styles.text}>{text}</Typography>
    </View>
  );
};
