import {
  CommonActions,
  StackActions,
  type NavigationContainerRef,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';

import { trackEvent } from '../analytics/analytics';
import { isObjectEmpty } from '../values/valueTests';
import { MAIN_ROUTE } from './routeNames';
import type { PassedRouteProps, PropsOf, RouteName } from './routeProps';
import { isTransitionRunning } from './transitioningFlag';

export type NavigationHandle = NavigationProp<ParamListBase>;

/** A route as the navigators know it: they carry the passed props without looking at them. */
export interface AnyRoute {
  readonly name: string;
  readonly params?: { readonly props?: Readonly<Record<string, unknown>> };
}

/** What a screen is given: its route carries the passed props. */
export interface ScreenProps<Name extends string> {
  readonly navigation: NavigationHandle;
  readonly route: { readonly name: string; readonly params?: PassedRouteProps<Name> };
}

type AppNavigator = Pick<NavigationContainerRef<ParamListBase>, 'dispatch' | 'goBack'>;

let appNavigator: AppNavigator | undefined;

/** The container that holds every navigator; requests to it reach the screen in view first. */
export const setCurrentNavigator = (container: AppNavigator): void => {
  appNavigator = container;
};

type ExtraProps = Readonly<Record<string, unknown>>;

type RouteArguments<Name extends string> = [
  routeName: Name,
  props: PropsOf<Name>,
  titleOverride?: string | undefined,
  extraProps?: ExtraProps,
];

/** A missing title hides one that the props carry. */
const paramsOf = (props: object, titleOverride?: string, extraProps?: ExtraProps) => ({
  props: { ...props, ...extraProps, titleOverride },
});

// `pop` returns to the entry that the stack already holds, instead of adding a second one.
const navigateAction = (name: string, params: object) =>
  CommonActions.navigate(name, params, { pop: true });

export const pushScreen = <Name extends string = RouteName>(
  ...[routeName, ...passed]: RouteArguments<Name>
): void => {
  if (isTransitionRunning()) {
    return;
  }
  trackEvent(routeName);
  appNavigator?.dispatch(navigateAction(routeName, paramsOf(...passed)));
};

export const pushScreenAllowingSameRoute = <Name extends string = RouteName>(
  ...[routeName, ...passed]: RouteArguments<Name>
): void => {
  if (!isTransitionRunning()) {
    appNavigator?.dispatch(StackActions.push(routeName, paramsOf(...passed)));
  }
};

export const replaceScreen = <Name extends string = RouteName>(
  ...[routeName, ...passed]: RouteArguments<Name>
): void => {
  if (!isTransitionRunning()) {
    appNavigator?.dispatch(StackActions.replace(routeName, paramsOf(...passed)));
  }
};

export const resetStackToScreen = <Name extends string = RouteName>(
  ...[routeName, ...passed]: RouteArguments<Name>
): void => {
  if (!isTransitionRunning()) {
    appNavigator?.dispatch(
      CommonActions.reset({ index: 0, routes: [{ name: routeName, params: paramsOf(...passed) }] }),
    );
  }
};

export const popScreen = (navigation: NavigationHandle): void => {
  // This screen alone: a second tap would go on to close what lies beneath or around it.
  navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
};

/** Closes the whole modal that the calling screen is part of; a page of a tab closes alone. */
export const dismissModal = (navigation: NavigationHandle): void => {
  const enclosing = navigation.getParent();
  if (enclosing) {
    const isInModal = enclosing.getState().type === 'stack' && enclosing.canGoBack();
    popScreen(isInModal ? enclosing : navigation);
  }
};

/** As if the modal had just been opened: its first screen loads what it is about. */
export const beginModalAgain = (navigation: NavigationHandle): void =>
  navigation.dispatch(({ routeNames: [first] }) =>
    CommonActions.reset({ index: 0, routes: first === undefined ? [] : [{ name: first }] }),
  );

/**
 * Opens a screen of another tab. With `initial` false the tab's first screen stays beneath it, also
 * when the tab was not shown before.
 */
export const navigateToNestedTabScreen = (
  navigation: NavigationHandle,
  tabName: string,
  screenName: RouteName,
  initial = true,
): void => {
  navigation.dispatch(
    navigateAction(MAIN_ROUTE, {
      screen: tabName,
      params: { screen: screenName, initial, pop: true },
    }),
  );
};

export const exitFromTransactionWorkflow = (navigation: NavigationHandle): void => {
  navigation.dispatch(StackActions.popToTop());
};

/** Also closes the detail screen from which the cancellation was started. */
export const exitFromCancelTransactionWorkflow = (navigation: NavigationHandle): void => {
  // A second tap finds the workflow gone, and would close the list beneath the detail screen.
  if (navigation.isFocused()) {
    exitFromTransactionWorkflow(navigation);
    appNavigator?.goBack();
  }
};

/** The workflow takes the place of the PIN screen, so that no way back leads there. */
export const replaceTransactionPinScreenWithWorkflow = <Name extends string = RouteName>(
  navigation: NavigationHandle,
  routeName: Name,
  props: PropsOf<Name>,
  titleOverride?: string,
): void => {
  trackEvent(routeName);
  navigation.dispatch({
    ...StackActions.replace(routeName, paramsOf(props, titleOverride)),
    target: navigation.getState().key,
  });
};

export const getPassedNavigationProps = <Name extends string>(
  route: ScreenProps<Name>['route'],
): PassedRouteProps<Name>['props'] =>
  // Every route that reads props is reached through the helpers above, which always give some.
  route.params?.props as PassedRouteProps<Name>['props'];

/** A parameter that a screen set on its own route, beside the passed props. */
export const getPassedRoutePropWithKey = (route: AnyRoute, key: string): unknown => {
  const { params } = route;
  return params && !isObjectEmpty(params) && Object.hasOwn(params, key)
    ? Reflect.get(params, key)
    : undefined;
};

export const isRootScreenInStack = (navigation: NavigationHandle): boolean =>
  navigation.getState().index === 0;
