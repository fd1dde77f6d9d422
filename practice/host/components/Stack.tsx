import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const styles = StyleSheet.create({
  stack: { gap: 8, paddingHorizontal: 16 },
});

/** States of a component below each other, off the edges of the screen. */
export const Stack = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.stack}>{children}</View>
);
