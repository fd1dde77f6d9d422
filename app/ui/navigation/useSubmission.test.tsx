/*
 * Runs `useSubmission` in a real navigation tree: an outer stack opens a modal, and the inner
 * stack within it holds a page that sends. Each press that gets through adds a resolver to
 * `answers`, so a test decides when and how a request ends. In between it tries the ways out and
 * looks at where the container stands.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Text } from 'react-native';
import { Provider } from 'react-redux';

import {
  pushScreen,
  resetStackToScreen,
  setCurrentNavigator,
  type NavigationHandle,
} from '../../core/navigation/navigation';
import {
  SCREEN_CONTACT_US,
  SCREEN_MESSAGE_LIST,
  SCREEN_MESSAGES_MODAL,
  SCREEN_SETTINGS_OVERVIEW,
} from '../../core/navigation/routeNames';
import { createAppStore } from '../../start/appStore';
import { BasicHeaderCancelButton } from './headerCancelButtons';
import { OvNativeStackNavigator } from './OvNativeStackNavigator';
import { defaultStackNavigatorConfig } from './stackAppearance';
import { useSubmission } from './useSubmission';

const answers: ((isTaken: boolean | Promise<boolean>) => void)[] = [];

const ReviewPage = ({ navigation }: { readonly navigation: NavigationHandle }) => {
  const { isSubmitting, submit } = useSubmission(navigation);
  const send = () =>
    submit(
      () => new Promise<boolean>(resolve => answers.push(resolve)),
      isTaken => isTaken && resetStackToScreen(SCREEN_CONTACT_US, {}),
    );
  return <Text onPress={send}>{isSubmitting ? 'Sending' : 'Send'}</Text>;
};

const Beneath = () => null;
const Outcome = () => <Text>Thank you</Text>;

const Modal = () => (
  <OvNativeStackNavigator
    routes={[
      { routeName: SCREEN_SETTINGS_OVERVIEW, getScreen: () => Beneath },
      {
        routeName: SCREEN_MESSAGE_LIST,
        getScreen: () => ReviewPage,
        navigationOptions: ({ navigation }) => ({
          headerRight: () => <BasicHeaderCancelButton navigation={navigation} />,
        }),
      },
      { routeName: SCREEN_CONTACT_US, getScreen: () => Outcome },
    ]}
    screenOptions={defaultStackNavigatorConfig}
  />
);

const container = createNavigationContainerRef<ParamListBase>();

beforeEach(async () => {
  // The array outlives a test, so a resolver left from the one before would be counted.
  answers.length = 0;
  setCurrentNavigator(container);
  render(
    <Provider store={createAppStore()}>
      <NavigationContainer ref={container}>
        <OvNativeStackNavigator
          routes={[
            { routeName: SCREEN_SETTINGS_OVERVIEW, getScreen: () => Beneath },
            { routeName: SCREEN_MESSAGES_MODAL, getScreen: () => Modal },
          ]}
        />
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  act(() => pushScreen(SCREEN_MESSAGES_MODAL, {}));
  // Only the inner stack has this route, so the modal must be mounted first, by a push in its own
  // `act`.
  act(() => pushScreen(SCREEN_MESSAGE_LIST, {}));
});

/**
 * Settles the newest request. A rejected promise handed to its resolver makes the request fail,
 * and the async `act` lets the effects that follow run.
 */
const answer = (isTaken: boolean | Promise<boolean>) => act(async () => answers.at(-1)?.(isTaken));

/**
 * Goes back inside the modal, then pops the outer stack by its key, which would take the whole
 * modal away.
 */
const tryToLeave = () => {
  act(() => container.goBack());
  act(() => container.dispatch({ ...StackActions.pop(), target: container.getRootState()?.key }));
};

test('until the outcome is there, a page sends once and lets nobody out', async () => {
  const sendButton = screen.getByText('Send');
  // Both presses fall within one `act`, before the page is drawn again, so `isSubmitting` is still
  // false for the second: the `isBusy` ref has to stop it.
  act(() => {
    fireEvent.press(sendButton);
    fireEvent.press(sendButton);
  });
  tryToLeave();
  expect(screen.queryByText('Cancel')).toBeNull();
  expect(screen.getByText('Sending')).toBeTruthy();
  expect(answers).toHaveLength(1);

  // Refused: all is open again.
  await answer(false);
  fireEvent.press(screen.getByText('Send'));
  expect(answers).toHaveLength(2);
  await answer(false);
  fireEvent.press(screen.getByText('Cancel'));
  expect(container.getCurrentRoute()?.name).toBe(SCREEN_SETTINGS_OVERVIEW);
  // Both stacks have a route of the name above; only at the root of the outer one is there nothing
  // to go back to.
  expect(container.canGoBack()).toBe(false);
});

test('where nobody knows the outcome, the page says so, and all of its modal closes', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  fireEvent.press(screen.getByText('Send'));
  await answer(Promise.reject({ type: 'OUTCOME_UNKNOWN' }));
  const [[, message, buttons] = []] = alert.mock.calls;
  expect(message).toContain('may have gone through');
  // The only button runs `leaveInDoubt`, which is `dismissModal` here.
  act(() => buttons?.[0]?.onPress?.());
  expect(container.canGoBack()).toBe(false);
});

test('a page sends only while it is in view, and the outcome can take its place', async () => {
  const sendButton = screen.getByText('Send');
  act(() => pushScreen(SCREEN_CONTACT_US, {}));
  // The page stays mounted beneath, so its button can still be pressed, but `isFocused()` is false
  // and nothing is asked.
  fireEvent.press(sendButton);
  expect(answers).toHaveLength(0);

  act(() => container.goBack());
  fireEvent.press(sendButton);
  // The reset removes the sending page itself, which works because `onOutcome` runs in an effect
  // after the way out has opened again.
  await answer(true);
  expect(screen.getByText('Thank you')).toBeTruthy();
  expect(screen.queryByText('Send')).toBeNull();
});
