/*
 * Draws the shared Button in the brand's primary colours by giving four of its props defaults. The
 * remaining props are spread first, so the four resolved here are what Button receives.
 */
import { StyleSheet } from 'react-native';
import { Branding } from '../theme/colors';
import { ovFontStyle, ovTypography } from '../theme/typography';
import { Button, type ButtonProps } from './Button';

/**
 * The border has the colour of the fill, so it shows no line but still takes up 1 on each side.
 */
const styles = StyleSheet.create({
  box: {
    backgroundColor: Branding.primary.base.background,
    borderColor: Branding.primary.base.background,
    borderWidth: 1,
  },
  label: {
    ...ovTypography('Body'),
    ...ovFontStyle('bold'),
    color: Branding.primary.darkest.foreground,
  },
});

/** A `style` or `textStyle` that is given replaces the brand's look, it is not laid over it. */
export const PrimaryButton = ({
  isSentenceCase = false,
  spinnerColor = Branding.primary.darkest.foreground,
  style = styles.box,
  textStyle = styles.label,
  ...buttonProps
}: ButtonProps) => (
  <Button
    {...buttonProps}
    isSentenceCase={isSentenceCase}
    spinnerColor={spinnerColor}
    style={style}
    textStyle={textStyle}
  />
);
