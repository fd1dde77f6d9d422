import { StyleSheet, View } from 'react-native';

import { OutlinedButton, type OutlinedButtonProps } from '../../ui/buttons/OutlinedButton';

const styles = StyleSheet.create({
  // Two share a row where their labels leave room.
  cell: { flexBasis: 145, flexGrow: 1 },
});

/** A button of a card. */
export const TxButton = (props: OutlinedButtonProps) => (
  <View style={styles.cell}>
    <OutlinedButton {...props} />
  </View>
);
