/*
 * Checks when the invitation opens, with a real navigation container and stack around
 * TeaserManager. The native events that begin and end a screen transition do not come by
 * themselves here, so the tests fire them by hand. First start() leaves the dashboard in
 * mid-transition with the invitation due, then arrive() ends the transition.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScreenStackItem } from 'react-native-screens';
import { Provider } from 'react-redux';

import { setCurrentNavigator } from '../core/navigation/navigation';
import {
  PUSH_NOTIFICATIONS_TEASER,
  SCREEN_CONTACT_US,
  SCREEN_DASHBOARD,
} from '../core/navigation/routeNames';
import { createTestStore, testAccount } from '../start/testStore';
import { OvNativeStackNavigator } from '../ui/navigation/OvNativeStackNavigator';
import {
  setHasViewedWithPushNotificationsTeaser,
  setInitialPushNotificationsData,
} from './pushNotificationsSlice';
import { TeaserManager } from './TeaserManager';

const container = createNavigationContainerRef<ParamListBase>();
const Page = () => null;

/** The invitation becomes due while the dashboard comes in. */
const start = async () => {
  const store = createTestStore(testAccount({ pushNotificationsAllowed: 'ALLOWED' }));
  setCurrentNavigator(container);
  render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <OvNativeStackNavigator
          routes={[
            { routeName: SCREEN_DASHBOARD, getScreen: () => TeaserManager },
            { routeName: SCREEN_CONTACT_US, getScreen: () => Page },
            { routeName: PUSH_NOTIFICATIONS_TEASER, getScreen: () => Page },
          ]}
        />
      </NavigationContainer>
    </Provider>,
  );
  // The transition has to begin before the invitation becomes due. Otherwise there would be
  // nothing to wait for, and the dashboard would not be in view any more at the end of start().
  tell('willAppear');
  await act(async () => store.dispatch(setInitialPushNotificationsData(true, false, null)));
  expect(inView()).toBe(SCREEN_DASHBOARD);
  return store;
};

/**
 * The last stack item is the screen on top, so after a navigation the event goes to the new
 * screen.
 */
const tell = (event: 'willAppear' | 'appear') =>
  fireEvent(screen.UNSAFE_getAllByType(ScreenStackItem).at(-1)!, event);

const arrive = () => act(async () => tell('appear'));

const inView = () => container.getCurrentRoute()?.name;

test('the invitation opens once no screen moves any more, if it is still due', async () => {
  await start();
  await arrive();
  expect(inView()).toBe(PUSH_NOTIFICATIONS_TEASER);
  screen.unmount();

  // Once viewed, the invitation unmounts while it still waits; its cleanup clears isInView, and
  // the end of the transition opens nothing.
  const store = await start();
  await act(async () => store.dispatch(setHasViewedWithPushNotificationsTeaser()));
  await arrive();
  expect(inView()).toBe(SCREEN_DASHBOARD);
});

test('who has gone on meanwhile is invited when they come back', async () => {
  await start();
  act(() => container.navigate(SCREEN_CONTACT_US));
  await arrive();
  expect(inView()).toBe(SCREEN_CONTACT_US);

  // Coming back runs the focus effect afresh, with a new isInView.
  await act(async () => container.goBack());
  expect(inView()).toBe(PUSH_NOTIFICATIONS_TEASER);
});
