/*
 * Sets a bullet beside a text that takes the remaining width and wraps within it.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ovTypography } from '../theme/typography';
import { BulletPoint } from './BulletPoint';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 8 },
  bulletBox: { marginRight: 12, marginTop: 8 },
  text: { ...ovTypography('Body'), flex: 1, flexWrap: 'wrap' },
});

type BulletPointRowProps = {
  readonly text?: string;
  /**
   * When left out, it reaches BulletPoint as undefined, and that is what brings in the default
   * bullet there.
   */
  readonly bulletStyle?: StyleProp<ViewStyle>;
};

export const BulletPointRow = ({ text, bulletStyle }: BulletPointRowProps) => (
  <View style={styles.row}>
    <View style={styles.bulletBox}>
      <BulletPoint style={bulletStyle} />
    </View>
    <Text style={styles.text}>{text}</Text>
  </View>
);
