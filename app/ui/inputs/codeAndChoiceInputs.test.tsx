/*
 * Tests the inputs for codes and choices by rendering them and watching their callbacks, the calls
 * to native methods or the props they pass on. Time is faked throughout, and the platform is
 * replaced where the behaviour depends on it. Both tables and single tests share the setup and
 * cleanup below.
 */
import { Picker } from '@react-native-picker/picker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Children, createRef, isValidElement } from 'react';
import { ActionSheetIOS, Platform, StyleSheet, Switch, TextInput } from 'react-native';
import { Branding } from '../theme/colors';
import { BrandedSwitch } from './BrandedSwitch';
import { Checkbox } from './Checkbox';
import { InputField } from './InputField';
import { onlyNumericCharacters } from './onlyNumericCharacters';
import { OvPicker } from './OvPicker';
import { PinTextInput, type PinTextInputHandle } from './PinTextInput';

// Replaces the native picker with plain views whose props can be read. `View` is required inside
// the factory because Jest lifts this call above the imports. Binding makes a separate function,
// so `Item` isn't attached to the `View` that other components use.
jest.mock('@react-native-picker/picker', () => {
  const { View } = jest.requireActual('react-native');
  return { Picker: Object.assign(View.bind(null), { Item: View }) };
});

// The code field takes its focus from a timer, even when the delay is 0.
beforeEach(() => jest.useFakeTimers());
// Puts back spied methods and the replaced platform, so that neither leaks into the next test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

// Digits of another script are refused here, although the code fields further down convert them to
// ASCII.
test.each([
  ['', false],
  ['0123', true],
  ['12a4', false],
  ['12\n', false],
  ['١٢', false],
])('%j consists of digits: %p', (text, expected) => {
  expect(onlyNumericCharacters(text)).toBe(expected);
});

// The counts are the calls of `focus` after 0, 199 and 200 ms in total. An iPhone takes the focus
// at once, Android not before 200 ms, and a field that starts unfocused not at all.
test.each([
  ['ios', false, [1, 1, 1]],
  ['android', false, [0, 0, 1]],
  ['android', true, [0, 0, 0]],
] as const)(
  'on %s, a code field that starts unfocused (%p) takes the focus in time',
  (phone, startUnfocused, calls) => {
    jest.replaceProperty(Platform, 'OS', phone);
    const focus = jest.spyOn(TextInput.prototype, 'focus');
    render(
      <PinTextInput
        accessibilityLabel="Code"
        onTextChange={jest.fn()}
        startUnfocused={startUnfocused}
      />,
    );

    const callsAfter = [0, 199, 1].map(time => {
      act(() => jest.advanceTimersByTime(time));
      return focus.mock.calls.length;
    });
    expect(callsAfter).toEqual(calls);
  },
);

test('a code field shows an error rather than its focus, and is emptied by its owner', () => {
  const field = createRef<PinTextInputHandle>();
  const clear = jest.spyOn(TextInput.prototype, 'clear');
  const code = (error: boolean) => (
    <PinTextInput
      accessibilityLabel="Code"
      error={error}
      highlightOnFocus
      onTextChange={jest.fn()}
      ref={field}
      testID="pin"
    />
  );
  const { rerender } = render(code(false));
  // A function, because the style has to be read anew after each change.
  const border = () => StyleSheet.flatten(screen.root.props.style).borderColor;

  fireEvent(screen.getByTestId('pin'), 'focus');
  expect(border()).toBe(Branding.primary.base.background);
  // The field stays mounted and focused, so highlight and error now both apply, and the error has
  // to win as the later style.
  rerender(code(true));
  expect(border()).toBe(Branding.danger.base.background);

  field.current?.clearTextInput();
  expect(clear).toHaveBeenCalled();
});

test('a code in the digits of another script is read as one', () => {
  const onCode = jest.fn();
  render(
    <>
      <PinTextInput accessibilityLabel="PIN" onTextChange={onCode} />
      <InputField inputFieldType="INTEGER" label="Token" onChangeText={onCode} />
      <InputField label="Name" onChangeText={onCode} />
    </>,
  );
  fireEvent.changeText(screen.getByLabelText('PIN'), '٠١٢٣');
  fireEvent.changeText(screen.getByLabelText('Token'), '१२x９');
  fireEvent.changeText(screen.getByLabelText('Name'), 'No. ٣');
  // Both code fields convert the digits but keep other characters, such as the x. The field
  // without a type passes its text on unchanged.
  expect(onCode.mock.calls).toEqual([['0123'], ['12x9'], ['No. ٣']]);
});

test('a checkbox follows its taps unless it is disabled', () => {
  const onToggle = jest.fn();
  const { rerender } = render(<Checkbox disabled label="Agreed" onToggle={onToggle} testID="a" />);
  fireEvent.press(screen.getByText('Agreed'));
  expect(onToggle).not.toHaveBeenCalled();
  expect(screen.getByTestId('aCheckboxDisabled')).toBeOnTheScreen();

  // The checkbox stays mounted through the rerenders and keeps its state: the refused press left
  // it unchecked, the next one checks it, and the last render shows it checked though disabled.
  rerender(<Checkbox isHTML label="<b>Agreed</b>" onToggle={onToggle} testID="a" />);
  fireEvent.press(screen.getByTestId('aCheckbox'));
  expect(onToggle).toHaveBeenLastCalledWith(true);

  rerender(<Checkbox disabled label="Agreed" testID="a" />);
  expect(screen.getByTestId('aCheckboxChecked')).toBeOnTheScreen();
});

test('a disabled switch of Android has a pale thumb and a track of 30 % opacity', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<BrandedSwitch disabled switchState />);
  expect(screen.UNSAFE_getByType(Switch).props).toMatchObject({
    thumbColor: '#eaeced',
    trackColor: { false: 'rgba(200, 199, 204, 0.3)', true: 'rgba(0, 126, 179, 0.3)' },
  });
});

// A key missing from the list, such as GONE, is treated like no choice: an empty entry is added
// and selected. A known key removes that entry.
test.each([
  ['', ['', 'DAY', 'GTD']],
  ['GONE', ['', 'DAY', 'GTD']],
  ['GTD', ['DAY', 'GTD']],
])('the list of Android with "%s" chosen offers %p', (value, keys) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const items = ['DAY', 'GTD'].map(key => ({ key, label: `${key} order` }));
  render(<OvPicker accessibilityLabel="Order" items={items} onChange={jest.fn()} value={value} />);
  const { children, selectedValue } = screen.UNSAFE_getByType(Picker).props;
  // `Children.toArray` leaves out the false that the condition yields when an item is chosen, so
  // only real entries are compared.
  expect(
    Children.toArray(children).map(
      item => isValidElement<{ value: string }>(item) && item.props.value,
    ),
  ).toEqual(keys);
  expect(selectedValue).toBe(value === 'GTD' ? 'GTD' : '');
});

test('one sheet of an iPhone offers all items, and a way out that changes nothing', () => {
  // The mock keeps the callback of the sheet, so that the test can answer in place of the user.
  const showSheet = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation();
  const onChange = jest.fn();
  const items = ['DAY', 'GTD', 'GTC'].map(key => ({ key, label: `${key} order` }));
  render(<OvPicker accessibilityLabel="Code" items={items} onChange={onChange} value="GTD" />);

  fireEvent.press(screen.getByText('GTD order'));
  // The first sheet hasn't been answered yet, so this press must not open a second one.
  fireEvent.press(screen.getByText('GTD order'));
  const options = ['DAY order', 'GTD order', 'GTC order', 'Cancel'];
  expect(showSheet.mock.calls).toEqual([[{ cancelButtonIndex: 3, options }, expect.anything()]]);
  // Answers with each index in turn. Index 3 is Cancel and adds no call, while GTD is reported
  // although it was already chosen.
  options.forEach((_, index) => showSheet.mock.lastCall?.[1](index));
  expect(onChange.mock.calls).toEqual([['DAY'], ['GTD'], ['GTC']]);
});
