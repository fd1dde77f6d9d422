import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { PageTitle, UnseenPageTitle } from './PageTitle';

const sent = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');

const wait = () => act(() => jest.runAllTimers());

test('a screen reader is sent to the first title of each new page, and to none that has gone', () => {
  jest.useFakeTimers();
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
