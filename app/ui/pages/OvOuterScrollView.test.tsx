/*
 * Checks where `OvOuterScrollView` puts a footer's note: inside the scrolling page when height is
 * short, or outside it when there is room.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, Text } from 'react-native';

import { Footer } from './Footer';
import { OvOuterScrollView } from './OvOuterScrollView';

// Each row gives the window, the upper edge of the keyboard if it is open, and whether the note
// should scroll. At a height of 568, a font scale of 1.2 is enough to tip it.
test.each([
  ['an ordinary phone', { height: 844, fontScale: 1 }, undefined, false],
  ['the smallest phone', { height: 568, fontScale: 1 }, undefined, false],
  ['larger texts on it', { height: 568, fontScale: 1.2 }, undefined, true],
  ['texts of twice their size', { height: 844, fontScale: 2 }, undefined, true],
  ['an open keyboard', { height: 844, fontScale: 1 }, 508, true],
])('with %s, the note of a footer scrolls: %j, %s, %s', (_where, window, screenY, scrolls) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, scale: 2, ...window });
  render(
    <OvOuterScrollView
      footer={
        <Footer>
          <Text>Agree</Text>
        </Footer>
      }
      footerNote={<Text>Under penalties of perjury</Text>}
      testID="page"
    />,
  );
  act(() => {
    DeviceEventEmitter.emit('keyboardWillShow', { duration: 0, endCoordinates: { screenY } });
  });
  const page = within(screen.getByTestId('page'));
  expect(page.queryByText('Under penalties of perjury') !== null).toBe(scrolls);
  // One match is the button, so two mean that the note is drawn in one place, not in both or
  // neither.
  expect(screen.getAllByText(/Agree|perjury/)).toHaveLength(2);
  expect(page.queryByText('Agree')).toBeNull();
});
