import { StyleSheet } from 'react-native';

import { Button } from '../../ui/buttons/Button';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { useColorPalette } from '../../ui/theme/ColorPaletteContext';
import { DEFAULT_PRIMARY_COLOR } from '../../ui/theme/colors';
import { BrandingSection, PaletteSections } from './PaletteSections';

const styles = StyleSheet.create({ button: { marginBottom: 8 } });

const PRESETS = [
  ['Default', DEFAULT_PRIMARY_COLOR],
  ['Red', '#f52727'],
  ['Green', '#20d450'],
  ['Pink', '#fc00ce'],
  ['Orange', '#FF3D00'],
  ['Black', '#212121'],
] as const;

export const CustomColorScreen = () => {
  const { colorPalette, updateColorPalette } = useColorPalette();

  return (
    <OvOuterScrollView>
      <PaletteSections palette={colorPalette} />
      <BrandingSection title="Choose a Color">
        {PRESETS.map(([label, color]) => (
          <Button
            key={label}
            onPress={() => updateColorPalette(color)}
            outerStyle={styles.button}
            style={{ backgroundColor: color }}
            text={label}
            underlayColor="white"
          />
        ))}
      </BrandingSection>
    </OvOuterScrollView>
  );
};
