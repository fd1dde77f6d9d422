/*
 * Checks the bar and its parts as a participant meets them: by what can be pressed, read out and
 * seen. The transaction button runs against a tiny store, the two-line title stands alone, and the
 * other tests draw a whole `StackHeader` with only the options they need. The last one replaces
 * the window's size, on which the room for the title depends.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { Colors } from '../theme/colors';
import { DetailTransactionButton } from './DetailTransactionButton';
import { MultilineHeader } from './MultilineHeader';
import { StackHeader } from './StackHeader';

test('a transaction cannot be started while the participant may not transact', () => {
  const startTransaction = jest.fn();
  // Starts out forbidden, as the first action of redux is not 'ALLOW' and leaves the default
  // state.
  const store = createStore((state = { auth: { allowedToTransact: false } }, action) =>
    action.type === 'ALLOW' ? { auth: { allowedToTransact: true } } : state,
  );
  // `isDisabled={false}` is passed on purpose: the button sets its own value after the caller's
  // props, so the store must win.
  render(
    <Provider store={store}>
      <DetailTransactionButton isDisabled={false} onPress={startTransaction} text="Cancel order" />
    </Provider>,
  );

  fireEvent.press(screen.getByText('Cancel order'));
  expect(startTransaction).not.toHaveBeenCalled();

  // Within `act` the button is drawn again with the new state before the next press.
  act(() => {
    store.dispatch({ type: 'ALLOW' });
  });
  fireEvent.press(screen.getByText('Cancel order'));
  // Exactly one call, so the press before the change was not merely late.
  expect(startTransaction).toHaveBeenCalledTimes(1);
});

test('a title of two lines is white on the blue bar, dark only on a white one', () => {
  const header = (forceLightTheme: boolean) => (
    <MultilineHeader
      forceLightTheme={forceLightTheme}
      subtitle="Step 1 of 4"
      testID="enrolment"
      title="Enrol"
    />
  );
  const { rerender } = render(header(false));
  expect(screen.getByTestId('enrolmentHeaderTitle')).toHaveStyle({ color: Colors.navBarTitle });
  expect(screen.getByTestId('enrolmentHeaderSubtitle')).toHaveStyle({
    color: 'rgba(255, 255, 255, 0.7)',
  });

  rerender(header(true));
  expect(screen.getByTestId('enrolmentHeaderTitle')).toHaveStyle({ color: '#17333a' });
  expect(screen.getByTestId('enrolmentHeaderSubtitle')).toHaveStyle({ color: '#5b6f73' });
});

const appearance = {
  background: 'white',
  hairlineColor: 'grey',
  hairlineWidth: 1,
  tintColor: 'blue',
  titleStyle: {},
};

/**
 * Without `back` no way back is drawn, so an empty navigation object will do.
 */
const bar = (headerTitle: '' | (() => ReactElement)) => (
  <StackHeader
    appearance={appearance}
    navigation={{} as never}
    options={{ headerTitle, headerRight: () => <Text>Cancel</Text> }}
    route={{ key: 'enrolment', name: 'enrolment' }}
  />
);

test('a title that cannot be drawn leaves the way out beside it', () => {
  // React logs an error even when a guard catches it, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation();
  const Title = () => {
    throw new Error('No title');
  };
  render(bar(() => <Title />));
  expect(screen.getByText('Cancel')).toBeOnTheScreen();
});

test('a screen reader finds the title as one heading, also of two lines', () => {
  const { rerender } = render(bar(() => <MultilineHeader subtitle="Step 1 of 4" title="Enrol" />));
  // Both texts come from a single element, joined without a space, so they are read as one
  // heading.
  expect(screen.getByRole('header')).toHaveTextContent('EnrolStep 1 of 4');

  rerender(bar(''));
  // An empty title makes the box not `accessible`, and the query by role passes over it.
  expect(screen.queryByRole('header')).toBeNull();
});

test('the title of a small phone gives way to buttons only where there are any', () => {
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 320, height: 568, scale: 2, fontScale: 1 });
  const fontSizeOf = (headerRight?: () => ReactElement) => {
    // A fresh render each time, not a `rerender`: the bar takes its first guess of the button's
    // width only when it mounts.
    render(
      <StackHeader
        appearance={{ ...appearance, titleStyle: { fontSize: 20 } }}
        back={headerRight && { title: undefined, href: undefined }}
        navigation={{} as never}
        options={{ headerRight, title: 'Angebotszeitraum' }}
        route={{ key: 'offering', name: 'offering' }}
      />,
    );
    return StyleSheet.flatten(screen.getByText('Angebotszeitraum').props.style).fontSize;
  };
  // Nothing beside the title leaves 320 - 16 - 16 = 288 points, enough for the word at its full
  // size.
  expect(fontSizeOf()).toBe(20);
  // No layout is reported in a test, so the button counts as 104 wide. With the way back that
  // leaves 320 - 40 - 104 - 16 = 160 points on iOS, too few for the word at 20.
  expect(fontSizeOf(() => <Text>Abbrechen</Text>)).toBeLessThan(20);
});
