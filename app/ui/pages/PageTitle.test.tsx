import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo, Alert as PhoneAlert, Text } from 'react-native';
import { Alert } from '../messages/Alert';
import { PageTitle, UnseenPageTitle } from './PageTitle';

const sent = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');

beforeEach(() => {
  jest.useFakeTimers();
  sent.mockClear();
});

const wait = () => act(() => jest.runAllTimers());

test('a screen reader is sent to the first title of each new page, and to none that has gone', () => {
  const page = (name: string) => (
    <Text key={name}>
      <PageTitle>{name}</PageTitle>
      <PageTitle>Another</PageTitle>
    </Text>
  );
  const { rerender } = render(page('Quantity'));
  rerender(page('Delivery'));
  wait();
  rerender(page('Delivery'));
  wait();
  rerender(<UnseenPageTitle text="Verify" />);
  wait();

  expect(sent.mock.calls).toMatchObject([
    [{ props: { children: 'Delivery' } }, 'focus'],
    [{ props: { accessibilityLabel: 'Verify' } }, 'focus'],
  ]);
});

test('a dialog that opens over a new page is read, and not what lies behind it', () => {
  const ask = jest.spyOn(PhoneAlert, 'alert').mockImplementation();
  render(<PageTitle>Disclaimer</PageTitle>);
  Alert.alert('Incorrect password');
  wait();
  expect(sent).not.toHaveBeenCalled();

  ask.mock.lastCall?.[2]?.[0]?.onPress?.();
  render(<PageTitle>Verify</PageTitle>);
  wait();
  expect(sent).toHaveBeenCalledTimes(1);
});

test('whoever goes on at once hears the page in view, not the one beneath', () => {
  let inView = 'Details';
  const screens = ['Details', 'Number'].map(name => {
    const screen = { isFocused: () => inView === name };
    return { name, screen: screen as ComponentProps<typeof NavigationContext>['value'] };
  });
  const stack = (height: number) => (
    <>
      {screens.slice(0, height).map(({ name, screen }) => (
        <NavigationContext key={name} value={screen}>
          <PageTitle key={height}>{name}</PageTitle>
        </NavigationContext>
      ))}
    </>
  );
  const { rerender } = render(stack(1));
  inView = 'Number';
  // The one beneath loads anew meanwhile.
  rerender(stack(2));
  wait();
  expect(sent.mock.calls).toMatchObject([[{ props: { children: 'Number' } }, 'focus']]);
});
