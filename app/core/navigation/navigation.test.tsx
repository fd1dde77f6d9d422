/*
 * Mounts real nested stacks in one navigation container and drives them through the navigation
 * helpers, then reads the container's state to see what was opened or closed. Every request runs
 * through `go`, and `entries` shows the routes of the main stack with the props they carry. The
 * phone's side is played by firing events at the rendered stack items, which tells the app that a
 * screen is moving or that a gesture was given up. The screens draw nothing and just hand out
 * their navigation object, so a test can act as the screen that rendered last.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScreenStackItem } from 'react-native-screens';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';

import {
  dismissModal,
  exitFromCancelTransactionWorkflow,
  navigateToNestedTabScreen,
  popScreen,
  pushScreen,
  pushScreenAllowingSameRoute,
  replaceScreen,
  resetStackToScreen,
  setCurrentNavigator,
  type NavigationHandle,
} from './navigation';
import { navigationReducer } from './navigationSlice';
import { whenTransitionHasEnded } from './transitioningFlag';
import { OvNativeStackNavigator } from '../../ui/navigation/OvNativeStackNavigator';
import { SETTINGS_TAB } from '../session/tabsSlice';
import {
  MAIN_ROUTE,
  MAIN_STACK,
  SCREEN_CONTACT_US,
  SCREEN_DOCUMENT_CATEGORY_LIST,
  SCREEN_MESSAGES_MODAL,
  SCREEN_MESSAGE_LIST,
  SCREEN_PROFILE_OVERVIEW,
  SCREEN_SECURITY_LIST,
  SCREEN_SETTINGS_OVERVIEW,
} from './routeNames';

/**
 * Overwritten at every render of a Screen. A test that needs one particular screen later copies it
 * before the next move.
 */
let handle: NavigationHandle;
const Screen = ({ navigation }: { readonly navigation: NavigationHandle }) => {
  handle = navigation;
  return null;
};
/**
 * An inner stack with a single screen: there is nothing to pop in it, and dismissModal has to
 * close the route around it.
 */
const Modal = () => (
  <OvNativeStackNavigator routes={[{ routeName: SCREEN_MESSAGE_LIST, getScreen: () => Screen }]} />
);

/**
 * The category list comes first, so it is what the tab shows when nothing else is asked for.
 */
const SettingsTab = () => (
  <OvNativeStackNavigator
    routes={[
      { routeName: SCREEN_DOCUMENT_CATEGORY_LIST, getScreen: () => Screen },
      { routeName: SCREEN_SECURITY_LIST, getScreen: () => Screen },
    ]}
  />
);
/**
 * The route has the tab's name because navigateToNestedTabScreen passes that name as the nested
 * `screen`.
 */
const Tabs = () => (
  <OvNativeStackNavigator routes={[{ routeName: SETTINGS_TAB, getScreen: () => SettingsTab }]} />
);

/**
 * The settings overview is listed first and therefore opens at the start; the tabs are there once
 * a test asks for MAIN_ROUTE.
 */
const Main = () => (
  <OvNativeStackNavigator
    routes={[
      { routeName: SCREEN_SETTINGS_OVERVIEW, getScreen: () => Screen },
      { routeName: SCREEN_PROFILE_OVERVIEW, getScreen: () => Screen },
      { routeName: SCREEN_CONTACT_US, getScreen: () => Screen },
      { routeName: SCREEN_MESSAGES_MODAL, getScreen: () => Modal },
      { routeName: MAIN_ROUTE, getScreen: () => Tabs },
    ]}
  />
);

const container = createNavigationContainerRef<ParamListBase>();
/**
 * One store serves all tests, while the navigators are mounted anew before each of them.
 */
const store = createStore(combineReducers({ navigation: navigationReducer }));

/** What the stack holds, each route with its passed props. */
const entries = () =>
  container
    .getRootState()
    ?.routes[0]?.state?.routes.map(({ name, params }) => [
      name,
      params && Reflect.get(params, 'props'),
    ]);

/**
 * With `act`, the updates that a move causes are drawn before the next line reads the state.
 */
const go = (move: () => void) => act(move);

beforeEach(async () => {
  // The ref can be handed over before anything is mounted, since it passes calls on to the
  // container that it gets later.
  setCurrentNavigator(container);
  render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <OvNativeStackNavigator routes={[{ routeName: MAIN_STACK, getScreen: () => Main }]} />
      </NavigationContainer>
    </Provider>,
  );
  // Lets promises that were started while mounting settle before the test begins.
  await act(async () => {});
});

/** From below: what the phone says of the screens reaches the app through these. */
const screens = () => screen.UNSAFE_getAllByType(ScreenStackItem);
/**
 * The last item in tree order: with a modal open this is the screen inside its inner stack, not
 * the modal's own route.
 */
const topScreen = () => screens().at(-1)!;

/**
 * The opening route was not reached through a helper, so it has no params.
 */
const first = [SCREEN_SETTINGS_OVERVIEW, undefined];
const untitled = { titleOverride: undefined };

// From overview, profile and contact, the second push of the profile drops contact and leaves two
// entries. Pushing the same route on purpose makes three, replacing keeps three, popping gives two
// and the reset leaves one.
test('a push returns to the entry that the stack holds, with new props', () => {
  go(() => pushScreen(SCREEN_PROFILE_OVERVIEW, {}, 'Old'));
  go(() => pushScreen(SCREEN_CONTACT_US, {}));
  go(() => pushScreen(SCREEN_PROFILE_OVERVIEW, {}, 'New', { extra: 1 }));
  expect(entries()).toEqual([first, [SCREEN_PROFILE_OVERVIEW, { titleOverride: 'New', extra: 1 }]]);

  go(() => pushScreenAllowingSameRoute(SCREEN_PROFILE_OVERVIEW, {}));
  expect(entries()).toHaveLength(3);

  go(() => replaceScreen(SCREEN_CONTACT_US, {}));
  expect(entries()?.[2]).toEqual([SCREEN_CONTACT_US, untitled]);

  go(() => popScreen(handle));
  expect(entries()).toHaveLength(2);

  go(() => resetStackToScreen(SCREEN_CONTACT_US, {}));
  expect(entries()).toEqual([[SCREEN_CONTACT_US, untitled]]);
});

test('while a screen moves, only requests to open another one are dropped', () => {
  go(() => pushScreen(SCREEN_MESSAGES_MODAL, {}));
  // Marks the inner screen as moving. No event of its arrival follows, so the move is still going
  // on for the four requests below.
  fireEvent(topScreen(), 'willAppear');
  go(() => {
    pushScreen(SCREEN_CONTACT_US, {});
    pushScreenAllowingSameRoute(SCREEN_CONTACT_US, {});
    replaceScreen(SCREEN_CONTACT_US, {});
    resetStackToScreen(SCREEN_CONTACT_US, {});
  });
  expect(entries()?.map(([name]) => name)).toEqual([
    SCREEN_SETTINGS_OVERVIEW,
    SCREEN_MESSAGES_MODAL,
  ]);

  // A stack that goes while its screen moves holds nobody up.
  go(() => dismissModal(handle));
  expect(entries()).toEqual([first]);
  go(() => pushScreen(SCREEN_CONTACT_US, {}));
  expect(entries()).toHaveLength(2);
});

test('a swipe back that is let go halfway leaves the screen as open as it was', () => {
  go(() => pushScreen(SCREEN_PROFILE_OVERVIEW, {}));
  // A swipe begins: the upper screen starts to go and the one beneath starts to come, while the
  // state still holds both. The push in between is dropped, so the count stays at two.
  fireEvent(topScreen(), 'willDisappear');
  fireEvent(screens().at(-2)!, 'willAppear');
  go(() => pushScreen(SCREEN_CONTACT_US, {}));
  expect(entries()).toHaveLength(2);

  fireEvent(topScreen(), 'gestureCancel');
  go(() => pushScreen(SCREEN_CONTACT_US, {}));
  expect(entries()).toHaveLength(3);
});

test('nobody waits for ever where the phone does not tell that a screen has arrived', async () => {
  // Must come before the event, so that a timer started by it is a fake one.
  jest.useFakeTimers();
  const goOn = jest.fn();
  fireEvent(topScreen(), 'willAppear');
  void whenTransitionHasEnded().then(goOn);
  await act(async () => jest.advanceTimersByTime(500));
  expect(goOn).not.toHaveBeenCalled();

  // 2500 ms have passed by now. The waiting may end anywhere after the first 500 ms, but no later
  // than this.
  await act(async () => jest.advanceTimersByTime(2000));
  expect(goOn).toHaveBeenCalled();
  go(() => pushScreen(SCREEN_CONTACT_US, {}));
  expect(entries()).toHaveLength(2);
  jest.useRealTimers();
});

test('going back never leaves the own stack', () => {
  go(() => pushScreen(SCREEN_MESSAGES_MODAL, {}));
  const { length } = entries() ?? [];
  // React Navigation reports an action that no navigator handled through console.error in
  // development. That is the expected outcome here, as the pop is aimed at an inner stack with one
  // screen.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  go(() => popScreen(handle));

  expect(entries()).toHaveLength(length);
});

test.each([SCREEN_CONTACT_US, SCREEN_MESSAGES_MODAL])(
  'two taps on what closes %s leave the screen beneath',
  routeName => {
    go(() => pushScreen(SCREEN_PROFILE_OVERVIEW, {}));
    go(() => pushScreen(routeName, {}));
    // Both taps have to come from the screen that closes. After the first, the pop still names
    // that screen as its source, which the stack no longer holds, so the profile stays.
    const closing = handle;
    go(() => dismissModal(closing));
    go(() => dismissModal(closing));

    expect(entries()).toEqual([first, [SCREEN_PROFILE_OVERVIEW, untitled]]);
  },
);

test('two taps on what ends a cancelled transaction close its detail screen alone', () => {
  go(() => resetStackToScreen(MAIN_ROUTE, {}));
  // The settings tab's stack takes this push and holds the category list and the security list.
  // The same route once more acts as the detail screen, and contact, unknown to the tab, opens in
  // the main stack above it.
  go(() => pushScreen(SCREEN_SECURITY_LIST, {}));
  const list = handle;
  go(() => pushScreenAllowingSameRoute(SCREEN_SECURITY_LIST, {}));
  go(() => pushScreen(SCREEN_CONTACT_US, {}));
  const workflow = handle;
  go(() => exitFromCancelTransactionWorkflow(workflow));
  // The workflow is no longer focused, so this does nothing; otherwise goBack would close the list
  // too.
  go(() => exitFromCancelTransactionWorkflow(workflow));

  expect(list.isFocused()).toBe(true);
});

test('a screen that its tab holds already is returned to', () => {
  go(() => pushScreen(MAIN_ROUTE, {}));
  go(() => pushScreen(SCREEN_SECURITY_LIST, {}));
  // The nested `pop` makes the tab return to its first entry. Without it the category list would
  // be added above the security list, giving three routes instead of one.
  go(() => navigateToNestedTabScreen(handle, SETTINGS_TAB, SCREEN_DOCUMENT_CATEGORY_LIST, false));

  expect(handle.getState().routes).toHaveLength(1);
});
