import type { NavigationState, ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import {
  useCallback,
  useEffect,
  useRef,
  type ComponentProps,
  type ComponentType,
  type FunctionComponent,
} from 'react';

import type { AnyRoute, NavigationHandle, ScreenProps } from '../../core/navigation/navigation';
import { viewHasChanged } from '../../core/navigation/tapsAndDialogs';
import { setTransitioning } from '../../core/navigation/navigationSlice';
import { useAppDispatch } from '../../core/store/hooks';
import { guarded } from './ScreenGuard';

export interface ScreenOptionsInput {
  readonly route: AnyRoute;
  readonly navigation: NavigationHandle;
}

export type ScreenOptions =
  | NativeStackNavigationOptions
  | ((input: ScreenOptionsInput) => NativeStackNavigationOptions);

export interface RouteDefinition<Name extends string = string> {
  readonly routeName: Name;
  /** Reads its own props from the route; which they are, only the screen and its callers know. */
  readonly getScreen: () => FunctionComponent<ScreenProps<never>>;
  readonly navigationOptions?: ScreenOptions;
}

export interface RouteGroup {
  readonly routes: readonly RouteDefinition[];
  readonly groupScreenOptions?: ScreenOptions;
}

interface OvNativeStackNavigatorProps {
  readonly routes?: readonly RouteDefinition[];
  readonly groupedRoutes?: readonly RouteGroup[];
  /** Without one, the first route is shown first. */
  readonly initialRouteName?: string;
  /** What the first route starts with, as a modal was passed it. */
  readonly initialParams?: { readonly props: object };
  readonly screenOptions?: ScreenOptions;
}

const Stack = createNativeStackNavigator<ParamListBase>();

// The library types a route's parameters more loosely than the app, which alone sets them.
type NavigatorOptions = ComponentProps<typeof Stack.Screen>['options'];

const screens = (
  routes: readonly RouteDefinition[],
  initialParams?: OvNativeStackNavigatorProps['initialParams'],
) =>
  routes.map(({ routeName, getScreen, navigationOptions }, index) => (
    <Stack.Screen
      // A stack's routes keep their places as long as it lives.
      key={`navigatorRouteKey-${index}`}
      name={routeName}
      getComponent={getScreen as () => ComponentType}
      initialParams={index === 0 ? initialParams : undefined}
      options={navigationOptions as NavigatorOptions}
    />
  ));

/** In milliseconds; phones move a screen in half of that, and put off what comes while a finger holds one. */
const LONGEST_MOVE = 1000;

/** Tells the store when a screen begins and ends to move, so that no other request crosses it. */
const useTransitionReports = () => {
  const dispatch = useAppDispatch();
  const underWay = useRef<ReturnType<typeof setTimeout>>(undefined);

  const end = useCallback(() => {
    clearTimeout(underWay.current);
    underWay.current = undefined;
    dispatch(setTransitioning(false));
  }, [dispatch]);

  const begin = () => {
    clearTimeout(underWay.current);
    // Not every end is told.
    underWay.current = setTimeout(end, LONGEST_MOVE);
    dispatch(setTransitioning(true));
  };

  useEffect(
    () => () => {
      // A stack that is taken away in mid-move never reports the end.
      if (underWay.current !== undefined) {
        end();
      }
    },
    [end],
  );

  return {
    transitionStart: begin,
    transitionEnd: end,
    // A swipe back that was let go halfway: an iPhone tells neither screen's end.
    gestureCancel: end,
  };
};

/** Comes after each change of the stack, and of what its screens were passed. */
interface StateEvent {
  readonly data: { readonly state: NavigationState };
}

/** Another screen on top is another view, whether it came or was beneath. */
const useViewReports = () => {
  const shown = useRef<string>(undefined);

  return {
    state: ({ data: { state } }: StateEvent) => {
      const key = state.routes[state.index]?.key;
      // A new stack came with the screen that holds it, or with its tab, which is to answer at once.
      if (shown.current !== undefined && key !== shown.current) {
        viewHasChanged();
      }
      shown.current = key;
    },
  };
};

/** Every stack of the app, out of a plain list of its routes. */
export const OvNativeStackNavigator = ({
  routes = [],
  groupedRoutes = [],
  initialRouteName,
  initialParams,
  screenOptions,
}: OvNativeStackNavigatorProps) => {
  const listeners = { ...useTransitionReports(), ...useViewReports() };

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenLayout={guarded}
      screenOptions={screenOptions as NavigatorOptions}
      screenListeners={listeners}
    >
      {screens(routes, initialParams)}
      {groupedRoutes.map((group, index) => (
        <Stack.Group
          key={`navigatorRouteGroupKey-${index}`}
          screenOptions={group.groupScreenOptions as NavigatorOptions}
        >
          {screens(group.routes)}
        </Stack.Group>
      ))}
    </Stack.Navigator>
  );
};
