import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  bullet: { backgroundColor: '#5b6f73', borderRadius: 4, height: 8, width: 8 },
});

/** A given `style` replaces the bullet's own, its size included. */
export const BulletPoint = ({
  style = styles.bullet,
}: {
  readonly style?: StyleProp<ViewStyle>;
}) => <View style={style} />;
