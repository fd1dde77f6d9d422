/*
 * Draws the shared Button as a plain label on a transparent ground.
 */
import { StyleSheet } from 'react-native';
import { Branding } from '../theme/colors';
import { ovTypography } from '../theme/typography';
import { Button, type ButtonProps } from './Button';

/**
 * The vertical padding takes precedence over the general one, so the 12 is left for the sides.
 */
const styles = StyleSheet.create({
  // 10 above and below the line of 24 keeps the button 44 high.
  box: { backgroundColor: 'transparent', padding: 12, paddingVertical: 10 },
  label: {
    ...ovTypography('Body'),
    color: Branding.primary.base.background,
    fontSize: 14,
  },
});

/**
 * Given styles are laid over the base property by property: a `padding` of 20 changes the sides,
 * while the vertical 10 stays.
 */
export const TertiaryButton = ({
  isSentenceCase = false,
  underlayColor = 'transparent',
  style,
  textStyle,
  ...buttonProps
}: ButtonProps) => (
  <Button
    {...buttonProps}
    isSentenceCase={isSentenceCase}
    style={[styles.box, style]}
    textStyle={[styles.label, textStyle]}
    underlayColor={underlayColor}
  />
);
