import { StyleSheet, View } from 'react-native';

import {
  OvFullWidthButton,
  type OvFullWidthButtonProps,
} from '../../ui/components/OvFullWidthButton';

const styles = StyleSheet.create({
  // Two share a row where their labels leave room.
  cell: { flexBasis: 145, flexGrow: 1 },
});

/** A button of a card. */
export const TxButton = (props: OvFullWidthButtonProps) => (
  <View style={styles.cell}>
    <OvFullWidthButton {...props} />
  </View>
);
