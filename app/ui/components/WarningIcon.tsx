/*
 * Draws a tinted warning triangle in a small fixed box.
 */
import { Image, StyleSheet, View } from 'react-native';
import warningTriangleIcon from '../../images/icon/icon-warning-triangle.png';
import { Branding } from '../theme/colors';

/**
 * The box has the size and outer margins of the circle in RoundedCheckIcon, so either icon takes
 * the same room beside a text.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 16,
    marginRight: 16,
    marginTop: 4,
    width: 16,
  },
  triangle: {
    height: 16,
    marginTop: 1,
    tintColor: Branding.warning.dark.background,
    width: 16,
  },
});

export const WarningIcon = () => (
  <View style={styles.box}>
    <Image source={warningTriangleIcon} style={styles.triangle} />
  </View>
);
