import { type RefObject, useEffect, useRef } from 'react';
import {
  AccessibilityInfo,
  type HostInstance,
  StyleSheet,
  Text,
  type TextProps,
  View,
} from 'react-native';

import { LargeText } from '../theme/LargeText';

// Phones pass over what has no size.
const styles = StyleSheet.create({ unseen: { height: 1, marginBottom: -1 } });

/** By then the phone has drawn the page, and a screen reader has noticed that what it read is gone. */
const TIME_TO_ARRIVE = 600;

let underWay: ReturnType<typeof setTimeout> | undefined;

/**
 * For what a new page is read from: where the last page had its button, a screen reader would find
 * something else or nothing. Of several on a page, the first is taken.
 */
export const useStartOfPage = <Instance extends HostInstance>(): RefObject<Instance | null> => {
  const start = useRef<Instance>(null);

  useEffect(() => {
    if (underWay !== undefined) {
      return undefined;
    }
    const timer = setTimeout(() => {
      underWay = undefined;
      if (start.current) {
        AccessibilityInfo.sendAccessibilityEvent(start.current, 'focus');
      }
    }, TIME_TO_ARRIVE);
    underWay = timer;
    return () => {
      if (underWay === timer) {
        clearTimeout(timer);
        underWay = undefined;
      }
    };
  }, []);

  return start;
};

/** What a page asks or tells: a heading, and the first that is read of it. */
export const PageTitle = (props: TextProps) => (
  // Android sends a screen reader only to what is said to be accessible, texts included.
  <LargeText accessibilityRole="header" accessible {...props} ref={useStartOfPage<Text>()} />
);

/** For a page that shows no title: who listens hears one. */
export const UnseenPageTitle = ({ text }: { readonly text: string }) => (
  <View
    accessibilityLabel={text}
    accessibilityRole="header"
    accessible
    ref={useStartOfPage<View>()}
    style={styles.unseen}
  />
);
