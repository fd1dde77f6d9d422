/*
 * Renders the controls and presses, types or focuses as a user would. Buttons are drawn under a
 * theme chosen by the test, the other controls without a provider and so with the default theme.
 * The cases also pin down who owns a state: a radio group keeps its choice itself, while a
 * checkbox waits for its owner.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Button } from './Button';
import { Checkbox } from './Checkbox';
import { HtmlViewer } from './HtmlViewer';
import { ProgressBar } from './ProgressBar';
import { RadioGroup } from './RadioGroup';
import { setTheme } from './setTheme';
import { TextInputField } from './TextInputField';
import { ThemeContext } from './ThemeContext';

/**
 * Returns the mock press handler. The props are spread last, so a test can replace the label or
 * any other default.
 */
const drawButton = (props: Partial<ComponentProps<typeof Button>>, themeName = 'Mobile') => {
  const onPress = jest.fn();
  render(
    <ThemeContext value={setTheme(themeName, '#007EB3')}>
      <Button label="Next" onPress={onPress} {...props} />
    </ThemeContext>,
  );
  return onPress;
};

/**
 * Merges nested style arrays into one object in which later entries win; a button that is neither
 * disabled, loading nor pressed has such an array.
 */
const styleOf = (element: { props: { style?: StyleProp<ViewStyle> } }) =>
  StyleSheet.flatten(element.props.style);

// Each row holds variant, theme, danger flag and the expected spinner colour. The last has no
// variant, so the theme offers no button colours and white is the fallback.
test.each([
  ['primary', 'Glenmoss', false, '#ffffff'],
  ['secondary', 'Glenmoss', true, '#af2c2c'],
  [undefined, 'Mobile', true, '#FFFFFF'],
] as const)(
  'shows a busy %s button of %s, danger %s',
  async (buttonVariant, theme, isDanger, color) => {
    const onPress = drawButton({ buttonVariant, isDanger, isLoading: true }, theme);
    await userEvent.press(screen.getByRole('button'));
    expect(onPress).not.toHaveBeenCalled();
    expect(screen.UNSAFE_getByType(ActivityIndicator).props.color).toBe(color);
  },
);

test('draws a button by its state', () => {
  drawButton({ buttonVariant: 'primary' });
  const button = screen.getByRole('button');
  const normal = { backgroundColor: '#007EB3' };
  expect(styleOf(button)).toMatchObject(normal);
  // The phone theme sets no focus colours, so box and caption have to stay as they were.
  fireEvent(button, 'focus');
  expect(styleOf(button)).toMatchObject(normal);
  expect(styleOf(screen.getByText('Next'))).toMatchObject({ color: '#ffffff' });

  // From here on, screen refers to the newest render, so the queries do not meet the earlier
  // button.
  drawButton({ buttonVariant: 'primary', isDisabled: true });
  expect(styleOf(screen.getByRole('button')).backgroundColor).toBeUndefined();

  drawButton({ buttonVariant: 'primary' }, 'Glenmoss');
  // The web theme does have a focus style; its outline shows although the normal style lies on
  // top.
  fireEvent(screen.getByRole('button'), 'focus');
  expect(styleOf(screen.getByRole('button'))).toMatchObject({ outlineStyle: 'dashed' });
});

test('leaves the checkbox to its owner', async () => {
  const onValueChange = jest.fn();
  render(<Checkbox checked={false} labelText="I accept" onValueChange={onValueChange} />);
  await userEvent.press(screen.getByText('I accept'));
  // The press asks for true, yet the box stays unchecked because the test keeps passing false.
  expect(onValueChange).toHaveBeenCalledWith(true);
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

test.each([
  [-5, '0%'],
  [40, '40%'],
  [150, '100%'],
] as const)('fills the bar at %s', (progress, width) => {
  render(<ProgressBar hasError progress={progress} />);
  expect(screen.getByTestId('progress-fill')).toHaveStyle({ width });
});

test('keeps the choice in the group itself', async () => {
  const choices = ['A', 'B'].map(key => ({ key, detailsView: <Text>{key}</Text> }));
  // No choice has the key "C", so nothing is checked until the press on B.
  render(<RadioGroup choices={choices} defaultSelectionId="C" onItemSelected={jest.fn()} />);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  await userEvent.press(screen.getByText('B'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('B');
});

test('checks what was typed when the field is left', async () => {
  const validateInput = jest.fn();
  render(
    <TextInputField
      error
      errorText=""
      id="name"
      label="Name"
      placeholder="Your name"
      validateInput={validateInput}
    />,
  );
  // Typing with userEvent ends by leaving the field, which triggers the validation. No controlled
  // value is passed, so "Anna" comes from the field's own ref.
  await userEvent.type(screen.getByPlaceholderText('Your name'), 'Anna');
  expect(validateInput).toHaveBeenCalledWith('Anna');
  expect(screen.getByText('Error')).toBeOnTheScreen();
});

test('lays out an agreement with centred texts and lists', () => {
  render(
    <HtmlViewer html={`<center>Agreement</center>\n<ol type='a'><li>First\nitem</li></ol>`} />,
  );
  expect(screen.getByText('Agreement').parent?.parent).toHaveStyle({ textAlign: 'center' });
  // The list type "a" numbers with letters, and the line break inside the item is shown as a
  // space.
  expect(screen.getByText('a.')).toBeOnTheScreen();
  expect(screen.getByText('First item')).toBeOnTheScreen();
});
