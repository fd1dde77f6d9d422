/*
 * Draws an outlined Button, with the primary brand colour on border and label over the base
 * background.
 */
import { StyleSheet } from 'react-native';
import { Branding } from '../theme/colors';
import { ovFontStyle, ovTypography } from '../theme/typography';
import { Button, type ButtonProps } from './Button';

/**
 * The bold style is spread after the typography, so it wins wherever both set the same property.
 */
const styles = StyleSheet.create({
  box: {
    backgroundColor: Branding.base.background,
    borderColor: Branding.primary.base.background,
    borderWidth: 1,
  },
  label: {
    ...ovTypography('Body'),
    ...ovFontStyle('bold'),
    color: Branding.primary.base.background,
  },
});

export const BrandedSecondaryButton = ({
  text,
  onPress,
}: Pick<ButtonProps, 'text' | 'onPress'>) => (
  <Button onPress={onPress} style={styles.box} text={text} textStyle={styles.label} />
);
