/*
 * Draws a tinted checkmark in the middle of a small filled circle.
 */
import { Image, StyleSheet, View } from 'react-native';
import checkmarkIcon from '../../images/icon/checkmark.png';
import { Colors } from '../theme/colors';

/**
 * A radius of 8 is half the side of 16 and makes the square a circle; the checkmark of 14 leaves 1
 * free on each side.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.successColor,
    borderRadius: 8,
    height: 16,
    marginRight: 16,
    marginTop: 4,
    width: 16,
  },
  checkmark: { height: 14, tintColor: 'white', width: 14 },
});

export const RoundedCheckIcon = () => (
  <View style={styles.circle}>
    <Image source={checkmarkIcon} style={styles.checkmark} />
  </View>
);
