import { StyleSheet, Text, View } from 'react-native';

import { type ColorText, contrastRatio } from '../../../packages/utility/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  row: { marginBottom: 16 },
  box: { borderColor: 'black', borderRadius: 8, borderWidth: 1, marginBottom: 4, padding: 12 },
  name: { ...ovTypography('H6'), ...ovFontStyle('bold') },
  contrast: ovTypography('Body'),
  color: { flexDirection: 'row', alignItems: 'center' },
  sample: { height: 16, marginRight: 8, width: 16 },
  colorText: ovTypography('Small'),
});

const getContrastRating = (ratio: number): string => {
  if (ratio < 4.5) {
    return 'Unacceptable';
  }
  return ratio < 7 ? 'AA' : 'AAA';
};

const Color = ({ use, color }: { readonly use: string; readonly color: ColorText }) => (
  <View style={styles.color}>
    <View style={[styles.sample, { backgroundColor: color }]} />
    <Text style={styles.colorText}>{`${use}: ${color}`}</Text>
  </View>
);

interface ColorRowProps {
  readonly name: string;
  readonly foreground: ColorText;
  readonly background: ColorText;
}

/** Whether a text in this colour can be read on that one. */
export const ColorRow = ({ name, foreground, background }: ColorRowProps) => {
  const ratio = contrastRatio(foreground, background);

  return (
    <View style={styles.row}>
      <View style={[styles.box, { backgroundColor: background }]}>
        <Text style={[styles.name, { color: foreground }]}>{name}</Text>
        <Text style={[styles.contrast, { color: foreground }]}>
          {`Contrast Ratio: ${ratio} (${getContrastRating(ratio)})`}
        </Text>
      </View>
      <Color color={foreground} use="Foreground" />
      <Color color={background} use="Background" />
    </View>
  );
};
