/*
 * Checks what CheckmarkList reports when a row is pressed, with one choice and with several
 * allowed, and after the options change under it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CheckmarkList } from './optionLists';

test.each([
  [false, []],
  [true, [['a', false]]],
])('a chosen option can be taken back where several are allowed: %s', (severalAllowed, toggled) => {
  const onItemToggle = jest.fn();
  const list = (key: string, selected: boolean) => (
    <CheckmarkList
      canSelectMultiple={severalAllowed}
      onItemToggle={onItemToggle}
      options={[{ key, description: `Option ${key}`, selected }]}
    />
  );
  const { rerender } = render(list('a', true));
  fireEvent.press(screen.getByText('Option a'));
  expect(onItemToggle.mock.calls).toEqual(toggled);

  // The service may put another option in its place.
  rerender(list('b', false));
  // Rows are keyed by position, so b takes over the row of a; the press must still report b.
  fireEvent.press(screen.getByText('Option b'));
  expect(onItemToggle).toHaveBeenLastCalledWith('b', true);
});
