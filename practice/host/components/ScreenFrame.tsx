import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const styles = StyleSheet.create({
  frame: { height: 520, borderColor: '#8ba7aa', borderWidth: 1, overflow: 'hidden' },
});

/** Holds what takes a whole screen in the app. */
export const ScreenFrame = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.frame}>{children}</View>
);
