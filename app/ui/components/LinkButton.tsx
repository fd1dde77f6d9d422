/*
 * Makes a Button look like an underlined link in the brand colour. The underlay is transparent as
 * well, so no coloured box shows during a press.
 */
import { StyleSheet } from 'react-native';
import { Branding } from '../theme/colors';
import { ovTypography } from '../theme/typography';
import { Button, type ButtonProps } from './Button';

const styles = StyleSheet.create({
  box: { alignItems: 'flex-start', backgroundColor: 'transparent', padding: 0 },
  label: {
    ...ovTypography('Body'),
    color: Branding.primary.base.background,
    textAlign: 'auto',
    textDecorationLine: 'underline',
  },
});

type LinkButtonProps = Pick<
  ButtonProps,
  'text' | 'onPress' | 'testID' | 'style' | 'outerStyle' | 'textStyle'
>;

/**
 * The caller's style and textStyle come after the link's own, so they can override single
 * properties and leave the rest.
 */
export const LinkButton = ({
  text,
  onPress,
  testID,
  style,
  outerStyle,
  textStyle,
}: LinkButtonProps) => (
  <Button
    onPress={onPress}
    outerStyle={outerStyle}
    style={[styles.box, style]}
    testID={testID}
    text={text}
    textStyle={[styles.label, textStyle]}
    underlayColor="transparent"
  />
);
