/*
 * Plays the events that a phone sends around a file viewer, and checks that `viewFile` stays
 * pending until the participant is really back. `tell` feeds them through the shared `listeners`
 * to both sources that the code listens to, `AppState` and the native module. Fake timers let the
 * settling time pass at once.
 */
import { AppState, NativeModules, Platform } from 'react-native';

import { viewFile } from './fileViewer';

/** What the phone tells the app, in order. */
type PhoneEvent = 'active' | 'background' | 'closed';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// After the events of the first list the promise must still be pending; those of the second must
// end it. In the last row "active" holds for 10 ms before "background" clears the timer of 300 ms,
// so that short return does not count.
test.each<[string, 'ios' | 'android', PhoneEvent[], PhoneEvent[]]>([
  ['over the app', 'ios', [], ['closed']],
  ['in the task of the app', 'android', ['background'], ['closed', 'active']],
  ['in a task of its own', 'android', ['background', 'closed', 'active', 'background'], ['active']],
])(
  'a file that a viewer shows %s is there until the participant is back',
  async (_, os, away, back) => {
    jest.replaceProperty(Platform, 'OS', os);
    const listeners: Partial<Record<'change' | 'closed', (appState?: unknown) => void>> = {};
    const listen = (event: keyof typeof listeners, listener: () => void) => {
      listeners[event] = listener;
      return { remove: () => delete listeners[event] };
    };
    jest.spyOn(AppState, 'addEventListener').mockImplementation(listen as never);
    NativeModules.FileViewerTurbo = {
      open: async () => {},
      onViewerDidDismiss: (listener: () => void) => listen('closed', listener),
    };
    const tell = async (events: readonly PhoneEvent[]) => {
      for (const event of events) {
        if (event === 'closed') {
          listeners.closed?.();
        } else {
          // Set before the listener runs, and kept for a later "closed", on which Android starts
          // from the current state.
          AppState.currentState = event;
          listeners.change?.(event);
        }
        await jest.advanceTimersByTimeAsync(10);
      }
      // Far longer than the settling time, so a promise that ends too early is caught by the next
      // check.
      await jest.advanceTimersByTimeAsync(60_000);
    };

    const onEnd = jest.fn();
    const viewing = viewFile('/file', {}).then(onEnd);
    await tell(away);
    expect(onEnd).not.toHaveBeenCalled();
    await tell(back);
    expect(onEnd).toHaveBeenCalledTimes(1);
    await viewing;
    // Each `remove` deletes its entry, so an empty object proves that both subscriptions were
    // given up.
    expect(listeners).toEqual({});
  },
);
