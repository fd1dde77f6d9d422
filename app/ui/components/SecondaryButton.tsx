import { StyleSheet } from 'react-native';
import { Colors } from '../theme/colors';
import { ovFontStyle, ovTypography } from '../theme/typography';
import { Button, type ButtonProps } from './Button';

const styles = StyleSheet.create({
  box: {
    backgroundColor: Colors.lightButtonFillColor,
    borderColor: Colors.lightButtonBorderColor,
    borderWidth: 1,
  },
  label: {
    ...ovTypography('Body'),
    ...ovFontStyle('bold'),
    color: Colors.paragraphTextColour,
  },
});

/** A `style` or `textStyle` that is given replaces the button's look, it is not laid over it. */
export const SecondaryButton = ({
  isSentenceCase = false,
  spinnerColor = Colors.lightButtonSpinnerColor,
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
