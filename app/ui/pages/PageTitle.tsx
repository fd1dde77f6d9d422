import { NavigationContext } from '@react-navigation/native';
import { type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import {
  AccessibilityInfo,
  type HostInstance,
  StyleSheet,
  Text,
  type TextProps,
  View,
} from 'react-native';

import { isDialogOpen } from '../../core/navigation/tapsAndDialogs';
import { LargeText } from '../theme/LargeText';

// Phones pass over what has no size.
const styles = StyleSheet.create({ unseen: { height: 1, marginBottom: -1 } });

/** By then the phone has drawn the page, and a screen reader has noticed that what it read is gone. */
const TIME_TO_ARRIVE = 600;

let underWay:
  | { readonly screen: unknown; readonly timer: ReturnType<typeof setTimeout> }
  | undefined;

/**
 * For what a new page is read from: where the last page had its button, a screen reader would find
 * something else or nothing. Of several on a page, the first is taken; of several pages, the last.
 */
const useStartOfPage = <Instance extends HostInstance>(): RefObject<Instance | null> => {
  const start = useRef<Instance>(null);
  const screen = use(NavigationContext);

  const arrive = useEffectEvent(() => {
    const isLaterOnPage = underWay !== undefined && underWay.screen === screen;
    if (isLaterOnPage || screen?.isFocused() === false) {
      return undefined;
    }
    clearTimeout(underWay?.timer);
    const timer = setTimeout(() => {
      underWay = undefined;
      // A dialog that has opened since is what is to be read.
      if (start.current && !isDialogOpen()) {
        AccessibilityInfo.sendAccessibilityEvent(start.current, 'focus');
      }
    }, TIME_TO_ARRIVE);
    underWay = { screen, timer };
    return () => {
      if (underWay?.timer === timer) {
        clearTimeout(timer);
        underWay = undefined;
      }
    };
  });
  useEffect(() => arrive(), []);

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
