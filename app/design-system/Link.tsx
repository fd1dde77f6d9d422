/*
 * Draws a pressable text link with an optional icon before or after its label. Press, hover and
 * focus events each set a flag of their own, and these flags choose the styles laid over the
 * label, while the icon and the row keep their look. Colours and gaps come from the current theme;
 * what a press does is left to the caller's handler.
 */
import { type ComponentType, useState } from 'react';
import { type PressableProps, StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Pressable } from '../ui/buttons/touchables';
import type { Theme } from './Theme';
import { useStyles, useTheme } from './ThemeContext';
import { Typography } from './Typography';

/**
 * The label has a border of width 1 from the start, transparent on three sides, so that focus or a
 * press can colour it without shifting the text.
 */
const buildStyles = ({ colors: { link }, spacing }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'flex-start' },
    row: { alignItems: 'center', flexDirection: 'row' },
    // The bottom border is the underline.
    label: {
      borderBottomColor: link.defaultColor,
      borderColor: link.transparentColor,
      borderWidth: 1,
      color: link.defaultColor,
    },
    hover: { backgroundColor: link.hoverColor },
    focus: { backgroundColor: link.hoverColor, borderColor: link.defaultColor },
    active: { backgroundColor: link.activeColor, borderColor: link.defaultColor },
    iconAtStart: { marginBottom: 2, marginRight: spacing.s },
    iconAtEnd: { marginBottom: 2, marginLeft: spacing.s },
  });

type LinkProps = {
  readonly label: string;
  readonly Svg?: ComponentType<SvgProps>;
  /**
   * Has an effect only when Svg is given as well.
   */
  readonly iconPlacement?: 'start' | 'end';
  readonly onPress?: PressableProps['onPress'];
};

export const Link = ({ label, Svg, iconPlacement = 'start', onPress }: LinkProps) => {
  const styles = useStyles(buildStyles);
  const { defaultColor } = useTheme().colors.link;
  // Three flags instead of one state, because a link can be hovered, focused and pressed at once.
  // In the style array later entries win: a link both hovered and pressed gets activeColor, not
  // hoverColor.
  const [isHovered, setIsHovered] = useState(false);
  const [isActive, setIsActive] = useState(false);
  const [isFocused, setIsFocused] = useState(false);

  return (
    <View style={styles.container}>
      <Pressable
        accessibilityRole="link"
        onBlur={() => setIsFocused(false)}
        onFocus={() => setIsFocused(true)}
        onHoverIn={() => setIsHovered(true)}
        onHoverOut={() => setIsHovered(false)}
        onPress={onPress}
        onPressIn={() => setIsActive(true)}
        onPressOut={() => setIsActive(false)}
        style={styles.row}
      >
        {Svg && iconPlacement === 'start' && <Svg fill={defaultColor} style={styles.iconAtStart} />}
        <Typography
          style={[
            styles.label,
            isHovered && styles.hover,
            isFocused && styles.focus,
            isActive && styles.active,
          ]}
          variant="paragraph"
        >
          {label}
        </Typography>
        {Svg && iconPlacement === 'end' && <Svg fill={defaultColor} style={styles.iconAtEnd} />}
      </Pressable>
    </View>
  );
};
