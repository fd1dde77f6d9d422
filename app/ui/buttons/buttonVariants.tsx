/*
 * Builds the app's button looks on top of one `Button`, which does the drawing and handles the
 * press. The filled looks come from a factory that runs once for each look as the module loads, so
 * their style sheets are shared by all renders. The variants differ in how they treat a caller's
 * styles: the factory's buttons let them replace the look, the tertiary and link buttons merge
 * them over it, and the branded one accepts none.
 */
import { StyleSheet } from 'react-native';
import { Branding, Colors } from '../theme/colors';
import { ovFontStyle, ovTypography } from '../theme/typography';
import { Button, type ButtonProps } from './Button';

const { base, darkest } = Branding.primary;

type Look = { readonly fill: string; readonly border: string; readonly text: string };

/**
 * The bold font style is spread after the typography so that it wins where both set the same
 * property.
 */
const filled = ({ fill, border, text }: Look) =>
  StyleSheet.create({
    box: { backgroundColor: fill, borderColor: border, borderWidth: 1 },
    label: { ...ovTypography('Body'), ...ovFontStyle('bold'), color: text },
  });

/** A `style` or `textStyle` that is given replaces the button's look, it is not laid over it. */
const filledButton = (look: Look, spinner: string) => {
  const styles = filled(look);

  // Defaults apply to undefined props only. A `textStyle` of just a colour therefore loses the
  // bold Body typography as well, and has to bring its own.
  return ({
    isSentenceCase = false,
    spinnerColor = spinner,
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
};

export const PrimaryButton = filledButton(
  { fill: base.background, border: base.background, text: darkest.foreground },
  darkest.foreground,
);

export const SecondaryButton = filledButton(
  {
    fill: Colors.lightButtonFillColor,
    border: Colors.lightButtonBorderColor,
    text: Colors.paragraphTextColour,
  },
  Colors.lightButtonSpinnerColor,
);

const branded = filled({
  fill: Branding.base.background,
  border: base.background,
  text: base.background,
});

/**
 * Takes nothing but a text and a handler; spinner and sentence case stay at the defaults of
 * `Button`.
 */
export const BrandedSecondaryButton = ({
  text,
  onPress,
}: Pick<ButtonProps, 'text' | 'onPress'>) => (
  <Button onPress={onPress} style={branded.box} text={text} textStyle={branded.label} />
);

const bare = StyleSheet.create({
  // 10 above and below the line of 24 keeps the button 44 high.
  box: { backgroundColor: 'transparent', padding: 12, paddingVertical: 10 },
  label: { ...ovTypography('Body'), color: base.background, fontSize: 14 },
  link: { alignItems: 'flex-start', backgroundColor: 'transparent', padding: 0 },
  linkLabel: {
    ...ovTypography('Body'),
    color: base.background,
    textAlign: 'auto',
    textDecorationLine: 'underline',
  },
});

/**
 * Given styles come last in the arrays, so they win property by property: a `textStyle` with only
 * a colour keeps the font size of 14.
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
    style={[bare.box, style]}
    textStyle={[bare.label, textStyle]}
    underlayColor={underlayColor}
  />
);

type LinkButtonProps = Pick<
  ButtonProps,
  | 'text'
  | 'onPress'
  | 'testID'
  | 'showSpinner'
  | 'isSentenceCase'
  | 'style'
  | 'outerStyle'
  | 'textStyle'
>;

export const LinkButton = ({ style, textStyle, ...buttonProps }: LinkButtonProps) => (
  <Button
    {...buttonProps}
    spinnerColor={base.background}
    style={[bare.link, style]}
    textStyle={[bare.linkLabel, textStyle]}
    underlayColor="transparent"
  />
);
