import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';

import { doubt } from '../../core/store/unknownOutcomes';
import { createTestStore } from '../../start/testStore';
import { PageRefreshControl } from './PageRefreshControl';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what a pull loads is loaded at each visit, once something that was sent is in doubt', () => {
  let visit = () => {};
  let isFocused = true;
  const screen = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      visit = listener;
      return () => {};
    },
  } as unknown as NonNullable<ContextType<typeof NavigationContext>>;
  const returns = jest.spyOn(AppState, 'addEventListener');
  const store = createTestStore();
  const load = jest.fn();
  render(
    <Provider store={store}>
      <NavigationContext value={screen}>
        <PageRefreshControl onRefresh={load} refreshing={false} />
      </NavigationContext>
    </Provider>,
  );
  const comeBackToApp = () => act(() => returns.mock.calls.at(-1)?.[1]('active'));
  visit();
  comeBackToApp();
  expect(load).not.toHaveBeenCalled();

  // Also the page in view, and anew for each thing that was sent.
  act(() => store.dispatch(doubt()));
  act(() => store.dispatch(doubt()));
  expect(load).toHaveBeenCalledTimes(2);
  act(() => jest.advanceTimersByTime(1_000));
  visit();
  act(() => jest.advanceTimersByTime(1_000));
  comeBackToApp();
  expect(load).toHaveBeenCalledTimes(4);

  // Whoever stays sees what the service does a little later.
  act(() => jest.advanceTimersByTime(60_000));
  expect(load).toHaveBeenCalledTimes(7);
  isFocused = false;
  act(() => jest.runAllTimers());
  comeBackToApp();
  expect(load).toHaveBeenCalledTimes(7);
});
