import { Picker as BrowserPicker, type PickerProps } from '@react-native-picker/picker';
import { StyleSheet } from 'react-native';

const styles = StyleSheet.create({ bare: { borderWidth: 0, backgroundColor: 'transparent' } });

/** A phone draws no frame around its picker, so the browser's is taken off. */
const BarePicker = ({ style, ...props }: PickerProps<string>) => (
  <BrowserPicker {...props} style={[styles.bare, style]} />
);

export const Picker = Object.assign(BarePicker, { Item: BrowserPicker.Item });
