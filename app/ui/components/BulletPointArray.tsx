/*
 * Shows each text as a bullet row, in the given order. The index in the key lets the same text
 * occur twice: "0_Yes" and "1_Yes" differ.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BulletPointRow } from './BulletPointRow';

type BulletPointArrayProps = {
  readonly input: readonly string[];
  readonly bulletStyle?: StyleProp<ViewStyle>;
  readonly outerStyle?: StyleProp<ViewStyle>;
};

export const BulletPointArray = ({ input, bulletStyle, outerStyle }: BulletPointArrayProps) => (
  <View style={outerStyle}>
    {input.map((text, index) => (
      <BulletPointRow bulletStyle={bulletStyle} key={`${index}_${text}`} text={text} />
    ))}
  </View>
);
