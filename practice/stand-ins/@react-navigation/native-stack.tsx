import {
  StackActions,
  useIsFocused,
  type NavigationHelpers,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native';
import {
  createNativeStackNavigator as createNavigator,
  type NativeStackNavigationEventMap,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, type ComponentProps, type ReactNode } from 'react';
import { onArrival, onSwipeBack } from '../../web/hostBridge';

type LayoutProps = {
  readonly state: StackNavigationState<ParamListBase>;
  readonly navigation: NavigationHelpers<ParamListBase, NativeStackNavigationEventMap>;
  readonly descriptors: Readonly<
    Record<string, { readonly options: NativeStackNavigationOptions } | undefined>
  >;
  readonly children: ReactNode;
};

/**
 * A list that still scrolled when its screen was covered has since taken itself to be at its top, and
 * draws nothing where it really is.
 */
const tellListsWhereTheyAre = (): void => {
  for (const element of document.querySelectorAll('main div')) {
    if (element.scrollTop > 0) {
      element.dispatchEvent(new Event('scroll'));
    }
  }
};

/**
 * In milliseconds. A phone takes two to five times as long; then the second of two fast taps would never meet
 * a page that has arrived.
 */
const MOVE = 100;

/**
 * A phone tells when a screen begins and ends to move: the first one of a stack, too, which comes with what
 * holds it, and on an iPhone also the one that comes into view again with its tab or from beneath a modal.
 */
const useTransitionEvents = ({ state: { routes, index }, navigation }: LayoutProps) => {
  const key = routes[index]?.key;
  const isInView = useIsFocused();
  const emit = useEffectEvent((type: 'transitionStart' | 'transitionEnd') =>
    navigation.emit({ type, target: key, data: { closing: !isInView } }),
  );

  useEffect(() => {
    emit('transitionStart');
    return onArrival(MOVE, () => {
      emit('transitionEnd');
      tellListsWhereTheyAre();
    });
  }, [key, isInView]);
};

const depthOf = (navigation: LayoutProps['navigation']): number => {
  let depth = 0;
  for (let parent = navigation.getParent(); parent; parent = parent.getParent()) {
    depth += 1;
  }
  return depth;
};

/** What was pushed can be swiped away, what covers the whole screen as a modal cannot. */
const useSwipe = ({ state, navigation, descriptors }: LayoutProps) => {
  const stack = useEffectEvent(() => ({
    depth: depthOf(navigation),
    isFocused: navigation.isFocused(),
    swipe: (isLetGoHalfway: boolean) => {
      const route = state.routes[state.index];
      const beneath = state.routes[state.index - 1];
      if (!route || !beneath) {
        return false;
      }
      const { presentation = 'card', gestureEnabled = true } =
        descriptors[route.key]?.options ?? {};
      if (presentation !== 'card' || !gestureEnabled) {
        return true;
      }
      if (isLetGoHalfway) {
        // An iPhone says of both screens that they begin to move, and of neither that it has arrived.
        navigation.emit({ type: 'transitionStart', target: route.key, data: { closing: true } });
        navigation.emit({ type: 'transitionStart', target: beneath.key, data: { closing: false } });
        navigation.emit({ type: 'gestureCancel', target: route.key });
      } else {
        navigation.dispatch({ ...StackActions.pop(), source: route.key, target: state.key });
      }
      return true;
    },
  }));

  useEffect(() => onSwipeBack(() => stack()), []);
};

const Layout = (props: LayoutProps) => {
  useTransitionEvents(props);
  useSwipe(props);
  return props.children;
};

export const createNativeStackNavigator = () => {
  const { Group, Navigator, Screen } = createNavigator<ParamListBase>();

  return {
    Group,
    Screen,
    Navigator: (props: ComponentProps<typeof Navigator>) => (
      <Navigator {...props} layout={layout => <Layout {...layout} />} />
    ),
  };
};
