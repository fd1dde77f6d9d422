/*
 * Draws texts as a bulleted list: the array makes a row of each text, and the row sets a bullet
 * beside it. InFirstLine keeps the bullet level with the first line when the text wraps or is
 * enlarged.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { InFirstLine } from '../theme/InFirstLine';
import { ovTypography } from '../theme/typography';

const styles = StyleSheet.create({
  bullet: { backgroundColor: '#5b6f73', borderRadius: 4, height: 8, width: 8 },
  row: { columnGap: 12, flexDirection: 'row', marginBottom: 8 },
  text: { ...ovTypography('Body'), flex: 1, flexWrap: 'wrap' },
});

/** A given `style` replaces the bullet's own, its size included. */
export const BulletPoint = ({
  style = styles.bullet,
}: {
  readonly style?: StyleProp<ViewStyle>;
}) => <View style={style} />;

type BulletPointRowProps = {
  readonly text?: string;
  readonly bulletStyle?: StyleProp<ViewStyle>;
};

/**
 * A missing `bulletStyle` arrives as undefined and brings the default dot back; null would not,
 * and would leave a bullet without size or colour.
 */
export const BulletPointRow = ({ text, bulletStyle }: BulletPointRowProps) => (
  <View style={styles.row}>
    <InFirstLine of="Body">
      <BulletPoint style={bulletStyle} />
    </InFirstLine>
    <Text style={styles.text}>{text}</Text>
  </View>
);

type BulletPointArrayProps = Pick<BulletPointRowProps, 'bulletStyle'> & {
  readonly input: readonly string[];
  readonly outerStyle?: StyleProp<ViewStyle>;
};

/**
 * The index keeps the keys of equal texts apart: "0_Cash" and "1_Cash".
 */
export const BulletPointArray = ({ input, bulletStyle, outerStyle }: BulletPointArrayProps) => (
  <View style={outerStyle}>
    {input.map((text, index) => (
      <BulletPointRow bulletStyle={bulletStyle} key={`${index}_${text}`} text={text} />
    ))}
  </View>
);
