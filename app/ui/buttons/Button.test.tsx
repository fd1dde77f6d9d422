/*
 * Checks the buttons as a user meets them: how the label is written, whether a tap is heard, what
 * a screen reader is told and which fill remains under a given style. The tables run the same
 * checks over the variants, as these differ in their defaults.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Branding, Colors } from '../theme/colors';
import {
  BrandedSecondaryButton,
  LinkButton,
  PrimaryButton,
  SecondaryButton,
  TertiaryButton,
} from './buttonVariants';
import { Button } from './Button';
import { OvFullWidthButton } from './OvFullWidthButton';

// Some variants turn the label into sentence case by default, others leave it as given. "Sign in
// to IBAN" shows why that matters: sentence case would lower the abbreviation.
test.each([
  ['Button', <Button key="" text="Delete ALL Messages" />, 'Delete all messages'],
  ['BrandedSecondaryButton', <BrandedSecondaryButton key="" text="Get Help" />, 'Get help'],
  ['LinkButton', <LinkButton key="" text="Read MORE" />, 'Read more'],
  ['OvFullWidthButton', <OvFullWidthButton key="" label="SELL Shares" />, 'Sell shares'],
  ['PrimaryButton', <PrimaryButton key="" text="Sign in to IBAN" />, 'Sign in to IBAN'],
  ['SecondaryButton', <SecondaryButton key="" text="Load More" />, 'Load More'],
  ['TertiaryButton', <TertiaryButton key="" text="Show IBAN" />, 'Show IBAN'],
  [
    'TertiaryButton that asks for it',
    <TertiaryButton isSentenceCase key="" text="Skip THIS" />,
    'Skip this',
  ],
])('%s writes its label in its own case', (_name, button, label) => {
  render(button);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

// Either state alone is enough to silence the button.
test.each([
  [false, false, 1],
  [true, false, 0],
  [false, true, 0],
  [true, true, 0],
])('disabled %s and busy %s, it hears %i taps', (isDisabled, showSpinner, taps) => {
  const onPress = jest.fn();
  render(
    <PrimaryButton
      isDisabled={isDisabled}
      onPress={onPress}
      showSpinner={showSpinner}
      testID="save"
      text="Save"
    />,
  );

  fireEvent.press(screen.getByTestId('save'));

  expect(onPress).toHaveBeenCalledTimes(taps);
  // The button is still found by its name while busy, although the visible text has given way to
  // the spinner.
  expect(screen.getByRole('button', { name: 'Save', busy: showSpinner })).toBeOnTheScreen();
  expect(screen.queryByText('Save') === null).toBe(showSpinner);
});

// A style given to PrimaryButton takes the place of its own, so even a mere margin lets the basic
// fill of Button show through. TertiaryButton keeps its transparent fill beside the margin.
test.each([
  ['keeps', <PrimaryButton key="" style={undefined} />, Branding.primary.base.background],
  ['loses', <PrimaryButton key="" style={{ marginTop: 8 }} />, Colors.errorIconColor],
  ['keeps', <TertiaryButton key="" style={{ marginTop: 8 }} />, 'transparent'],
])('%s its own fill under the given style', (_verb, button, backgroundColor) => {
  render(button);
  expect(screen.getByTestId('button')).toHaveStyle({ backgroundColor });
});

test('a disabled full-width button hears no taps', () => {
  const onPress = jest.fn();
  render(<OvFullWidthButton isDisabled label="Sell" onPress={onPress} testID="sell" />);

  fireEvent.press(screen.getByTestId('sell'));

  expect(onPress).not.toHaveBeenCalled();
});
