/*
 * Draws a themed card that is one single button, with its children in a row and a chevron after
 * them. The chevron's colour is read from the theme separately, since the SVG takes it as a prop
 * and not from the style sheet.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Pressable } from '../ui/buttons/touchables';
import type { Theme } from './Theme';
import { useStyles, useTheme } from './ThemeContext';

/**
 * Two paddings add up around the children, the card's own and textPadding. The flex of the content
 * takes the width that is left, which keeps the chevron at the edge.
 */
const buildStyles = ({ borders, card, colors }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      backgroundColor: colors.contentBackground,
      borderColor: colors.well.default.borderColor,
      borderRadius: card.borderRadius,
      borderWidth: borders.s,
      flexDirection: 'row',
      padding: card.padding,
    },
    content: { flex: 1, padding: card.textPadding },
  });

type CardProps = { readonly children?: ReactNode; readonly onPress: () => void };

/** Leads to what its content tells of. */
export const Card = ({ children, onPress }: CardProps) => {
  const styles = useStyles(buildStyles);
  const { chevronFill } = useTheme().card;
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.card}>
      <View style={styles.content}>{children}</View>
      <Svg fill={chevronFill} height={16} viewBox="0 0 16 16" width={16}>
        <Path d="M5.4 2L4 3.4 8.6 8 4 12.6 5.4 14l6-6z" />
      </Svg>
    </Pressable>
  );
};
