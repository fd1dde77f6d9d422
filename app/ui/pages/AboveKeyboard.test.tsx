/*
 * Plays keyboard events to `AboveKeyboard` and reads the bottom padding it ends up with.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

const moveKeyboard = (event: string, screenY: number) =>
  act(() => {
    DeviceEventEmitter.emit(event, { duration: 250, endCoordinates: { screenY } });
  });

const room = () => StyleSheet.flatten(screen.root.props.style).paddingBottom;

test('a page ends where the keyboard begins, as far as that covers it', () => {
  // The box ends at 91 + 669 = 760, so a keyboard that starts at 508 covers 760 - 508 = 252 of it;
  // one at 800 starts below the box, and the -40 becomes 0.
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation(tell => tell(0, 91, 390, 669));
  render(<AboveKeyboard>{null}</AboveKeyboard>);
  expect(room()).toBe(0);

  moveKeyboard('keyboardWillShow', 508);
  expect(room()).toBe(252);

  moveKeyboard('keyboardWillShow', 800);
  expect(room()).toBe(0);

  moveKeyboard('keyboardWillShow', 508);
  moveKeyboard('keyboardWillHide', 844);
  expect(room()).toBe(0);
});
