import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';
import {
  NativeStackView,
  type NativeStackNavigationEventMap,
  type NativeStackNavigationOptions,
  type NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';

/** A phone tells when a screen begins and ends to move; here both follow each push and pop. */
const useTransitionEvents = (
  { routes, index }: StackNavigationState<ParamListBase>,
  emit: (
    type: 'transitionStart' | 'transitionEnd',
    target: string,
    data: { closing: boolean },
  ) => void,
) => {
  const shown = useRef({ key: routes[index]?.key, depth: routes.length });
  const latestEmit = useRef(emit);
  const key = routes[index]?.key;
  const depth = routes.length;

  useEffect(() => {
    latestEmit.current = emit;
  }, [emit]);

  useEffect(() => {
    const before = shown.current;
    if (!key || key === before.key) {
      return undefined;
    }
    shown.current = { key, depth };
    const data = { closing: depth < before.depth };
    latestEmit.current('transitionStart', key, data);
    const ending = setTimeout(() => latestEmit.current('transitionEnd', key, data));
    return () => clearTimeout(ending);
  }, [key, depth]);
};

const NativeStackNavigator = ({
  id,
  initialRouteName,
  children,
  layout,
  screenListeners,
  screenOptions,
  screenLayout,
}: NativeStackNavigatorProps) => {
  const { state, describe, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, {
    id,
    initialRouteName,
    children,
    layout,
    screenListeners,
    screenOptions,
    screenLayout,
  });
  useTransitionEvents(state, (type, target, data) => navigation.emit({ type, target, data }));

  return render(
    <NativeStackView
      describe={describe}
      descriptors={descriptors}
      navigation={navigation}
      state={state}
    />,
  );
};

export const createNativeStackNavigator = createNavigatorFactory(NativeStackNavigator);
