/*
 * Shows a small activity indicator in the middle of its box. The caller's `style` stands last in
 * the list, so a background given there wins over `backgroundColor`.
 */
import {
  ActivityIndicator,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { growing } from '../theme/styles';

const styles = StyleSheet.create({
  box: { ...growing, alignItems: 'center', justifyContent: 'center' },
});

type LoadingSpinnerProps = {
  readonly backgroundColor?: ColorValue;
  readonly spinnerColor?: ColorValue;
  readonly style?: StyleProp<ViewStyle>;
};

export const LoadingSpinner = ({ backgroundColor, spinnerColor, style }: LoadingSpinnerProps) => (
  <View style={[styles.box, { backgroundColor }, style]}>
    <ActivityIndicator color={spinnerColor} size="small" />
  </View>
);
