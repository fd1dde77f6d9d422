/*
 * Checks when the buttons of a card respond: without the right to transact only a view button
 * starts, and a button whose work is still running does not start again until that work is done.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setAllowedToTransact } from '../../security/authSlice';
import { createTestStore } from '../../start/testStore';
import { AvailableTxCard } from './AvailableTxCard';

test('who may not transact can still look', () => {
  const started: string[] = [];
  const button = (label: string, isView: boolean) => ({
    testID: label,
    label,
    // The void operator drops the new length that push returns, so the card gets no promise to
    // wait for.
    start: () => void started.push(label),
    isView,
  });
  const store = createTestStore();
  store.dispatch(setAllowedToTransact(false));
  render(
    <Provider store={store}>
      <AvailableTxCard body={null} buttons={[button('Apply', false), button('View', true)]} />
    </Provider>,
  );

  fireEvent.press(screen.getByText('Apply'));
  fireEvent.press(screen.getByText('View'));
  expect(started).toEqual(['View']);
});

test('a card does one thing at a time', async () => {
  // Holds the resolver of each job that was started, so its length counts the starts and calling
  // an entry ends that job.
  const done: (() => void)[] = [];
  const start = () => new Promise<void>(resolve => done.push(resolve));
  render(
    <Provider store={createTestStore()}>
      <AvailableTxCard body={null} buttons={[{ testID: 'cancel', label: 'Cancel', start }]} />
    </Provider>,
  );

  fireEvent.press(screen.getByText('Cancel'));
  fireEvent.press(screen.getByText('Cancel'));
  expect(done).toHaveLength(1);
  // The asynchronous act lets the card's finally handler and its state update run before the next
  // press; without it the button could still be disabled.
  await act(async () => done[0]?.());
  fireEvent.press(screen.getByText('Cancel'));
  expect(done).toHaveLength(2);
});
