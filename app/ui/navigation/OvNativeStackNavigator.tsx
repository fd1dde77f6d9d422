import type { NavigationState, ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import {
  useEffect,
  useRef,
  type ComponentProps,
  type ComponentType,
  type FunctionComponent,
} from 'react';

import type { AnyRoute, NavigationHandle, ScreenProps } from '../../core/navigation/navigation';
import { viewHasChanged } from '../../core/navigation/changingView';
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

/** Tells the store when a screen begins and ends to move, so that no other request crosses it. */
const useTransitionReports = () => {
  const dispatch = useAppDispatch();
  const isMoving = useRef(false);

  const report = (isTransitioning: boolean) => () => {
    isMoving.current = isTransitioning;
    dispatch(setTransitioning(isTransitioning));
  };

  useEffect(
    () => () => {
      // A stack that is taken away in mid-move never reports the end.
      if (isMoving.current) {
        dispatch(setTransitioning(false));
      }
    },
    [dispatch],
  );

  return { transitionStart: report(true), transitionEnd: report(false) };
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
