/*
 * Runs the segmented control as iOS and as Android. A tap must mark its segment at once, a second
 * tap on it is reported on Android alone, and a new `selectedIndex` must move the mark.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { OvSegmentedControl } from './OvSegmentedControl';

const selected = () => screen.queryByRole('button', { selected: true });

test.each([
  ['ios', [[1]]],
  ['android', [[1], [1]]],
] as const)('on %s, marks what is touched and follows its owner', (phone, calls) => {
  jest.replaceProperty(Platform, 'OS', phone);
  const onChange = jest.fn();
  const control = (selectedIndex: number) => (
    <OvSegmentedControl
      onChange={onChange}
      selectedIndex={selectedIndex}
      values={['QUANTITY', 'VALUE']}
    />
  );
  const { rerender } = render(control(-1));
  expect(selected()).toBeNull();

  fireEvent.press(screen.getByText('VALUE'));
  fireEvent.press(screen.getByText('VALUE'));
  expect(onChange.mock.calls).toEqual(calls);
  // The owner still passes -1 here, so the mark comes from the control itself.
  expect(selected()).toHaveTextContent('VALUE');

  rerender(control(0));
  expect(selected()).toHaveTextContent('QUANTITY');
});
