import { useEffect, useRef } from 'react';
import { ActivityIndicator, View, type RefreshControlProps } from 'react-native';
import { onPullToRefresh } from './hostBridge';

// A plain record: React Native is still loading when it loads this file.
const styles = { spinner: { paddingVertical: 16 } };

/** Sits on top of a scroll view's content. A mouse cannot pull: the page's "Refresh" button does. */
const RefreshControl = ({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  colors,
}: RefreshControlProps) => {
  const marker = useRef<View>(null);

  useEffect(() => {
    if (!enabled || !onRefresh) {
      return undefined;
    }
    return onPullToRefresh({
      element: () => (marker.current instanceof HTMLElement ? marker.current.parentElement : null),
      refresh: onRefresh,
    });
  }, [enabled, onRefresh]);

  return (
    <View ref={marker}>
      {refreshing && (
        <ActivityIndicator style={styles.spinner} color={tintColor ?? colors?.[0] ?? 'gray'} />
      )}
    </View>
  );
};

export default RefreshControl;
