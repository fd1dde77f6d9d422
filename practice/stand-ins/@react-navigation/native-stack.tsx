import {
  StackActions,
  type NavigationHelpers,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native';
import {
  createNativeStackNavigator as createNavigator,
  type NativeStackNavigationEventMap,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, type ComponentProps, type ReactNode } from 'react';
import { onSwipeBack } from '../../web/hostBridge';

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

/** A phone tells when a screen begins and ends to move; here both follow each push and pop. */
const useTransitionEvents = ({ state: { routes, index }, navigation }: LayoutProps) => {
  const key = routes[index]?.key;
  const depth = routes.length;
  const shown = useRef({ key, depth });
  const emit = useEffectEvent(
    (type: 'transitionStart' | 'transitionEnd', target: string, closing: boolean) =>
      navigation.emit({ type, target, data: { closing } }),
  );

  useEffect(() => {
    const before = shown.current;
    if (!key || key === before.key) {
      return undefined;
    }
    shown.current = { key, depth };
    const closing = depth < before.depth;
    emit('transitionStart', key, closing);
    const ending = setTimeout(() => {
      emit('transitionEnd', key, closing);
      if (closing) {
        tellListsWhereTheyAre();
      }
    });
    return () => clearTimeout(ending);
  }, [key, depth]);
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
