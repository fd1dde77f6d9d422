import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme/colors';

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: '#c1c8ca',
    borderRadius: 8,
    borderWidth: 1,
    height: 16,
    width: 16,
  },
  dot: { backgroundColor: Colors.selectedItemColor, borderRadius: 5, height: 10, width: 10 },
});

type RadioButtonProps = {
  readonly isSelected?: boolean;
  /** Names the circle and its dot for tests. */
  readonly radioButtonId?: string;
};

/** Only the circle: the row around it takes the taps. */
export const RadioButton = ({ isSelected = false, radioButtonId = '' }: RadioButtonProps) => (
  <View style={styles.circle} testID={`${radioButtonId}RadioButton`}>
    {isSelected && <View style={styles.dot} testID={`${radioButtonId}RadioButtonDot`} />}
  </View>
);
