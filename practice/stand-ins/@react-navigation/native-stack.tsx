import type {
  NavigationHelpers,
  ParamListBase,
  StackNavigationState,
} from '@react-navigation/native';
import {
  createNativeStackNavigator as createNavigator,
  type NativeStackNavigationEventMap,
} from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, type ComponentProps, type ReactNode } from 'react';

type TransitionsProps = {
  readonly state: StackNavigationState<ParamListBase>;
  readonly navigation: NavigationHelpers<ParamListBase, NativeStackNavigationEventMap>;
  readonly children: ReactNode;
};

/** A phone tells when a screen begins and ends to move; here both follow each push and pop. */
const Transitions = ({ state: { routes, index }, navigation, children }: TransitionsProps) => {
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
    const ending = setTimeout(() => emit('transitionEnd', key, closing));
    return () => clearTimeout(ending);
  }, [key, depth]);

  return children;
};

export const createNativeStackNavigator = () => {
  const { Group, Navigator, Screen } = createNavigator<ParamListBase>();

  return {
    Group,
    Screen,
    Navigator: (props: ComponentProps<typeof Navigator>) => (
      <Navigator {...props} layout={layout => <Transitions {...layout} />} />
    ),
  };
};
