/*
 * Sets an `OutlinedButton` in from its surroundings, 12 at the sides and 8 above and below, with
 * its props unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { OutlinedButton, type OutlinedButtonProps } from './OutlinedButton';

const styles = StyleSheet.create({ frame: { marginHorizontal: 12, marginVertical: 8 } });

export const OvFullWidthButton = (props: OutlinedButtonProps) => (
  <View style={styles.frame}>
    <OutlinedButton {...props} />
  </View>
);
