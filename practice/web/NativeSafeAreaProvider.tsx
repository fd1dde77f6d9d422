/*
 * Measures where the provider lies on the phone's screen and reports its frame with the insets
 * that still apply there. The effect reports once on mount, then whenever the provider is resized
 * or the host announces a screen change. A new `onInsetsChange` tears this down and sets it up
 * again, so an unstable callback means a fresh report after each render.
 */
import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import type { Metrics } from 'react-native-safe-area-context';
import { onPhoneScreenChange, phoneScreen } from './hostBridge';

type Props = ViewProps & {
  readonly onInsetsChange: (event: { readonly nativeEvent: Metrics }) => void;
};

/** Gives the insets of the phone that the page draws, less what already lies outside of the provider. */
export const NativeSafeAreaProvider = ({ children, style, onInsetsChange }: Props) => {
  const provider = useRef<View>(null);

  useEffect(() => {
    const report = () => {
      const screen = phoneScreen();
      if (!screen || !(provider.current instanceof HTMLElement)) {
        return;
      }
      const outer = screen.element.getBoundingClientRect();
      const inner = provider.current.getBoundingClientRect();
      const { insets } = screen;
      // An inset of 47 leaves 27 for a provider 20 from that edge, and 0 for one 60 away. A
      // provider that reaches beyond the edge has a negative distance, which counts as 0 so that
      // the inset never grows.
      const less = (inset: number, distance: number) => Math.max(0, inset - Math.max(0, distance));
      onInsetsChange({
        nativeEvent: {
          insets: {
            top: less(insets.top, inner.top - outer.top),
            right: less(insets.right, outer.right - inner.right),
            bottom: less(insets.bottom, outer.bottom - inner.bottom),
            left: less(insets.left, inner.left - outer.left),
          },
          frame: {
            x: inner.left - outer.left,
            y: inner.top - outer.top,
            width: inner.width,
            height: inner.height,
          },
        },
      });
    };
    report();
    const observer = new ResizeObserver(report);
    if (provider.current instanceof HTMLElement) {
      observer.observe(provider.current);
    }
    const stopListening = onPhoneScreenChange(report);
    return () => {
      observer.disconnect();
      stopListening();
    };
  }, [onInsetsChange]);

  return (
    <View ref={provider} style={style}>
      {children}
    </View>
  );
};
