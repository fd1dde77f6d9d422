/*
 * Sets its children on a rounded panel with a margin; the hidden overflow cuts off what they would
 * draw beyond its corners.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme/colors';

const styles = StyleSheet.create({
  card: {
    backgroundColor: Colors.contentBackground,
    borderRadius: 8,
    marginHorizontal: 16,
    marginTop: 16,
    overflow: 'hidden',
  },
});

export const Card = ({ children }: { readonly children?: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);
