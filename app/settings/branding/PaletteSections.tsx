import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ColorText } from '../../../packages/utility/colors';
import type { BrandPalettes, ColorPalette } from '../../../packages/utility/palettes';
import { ovTypography } from '../../ui/theme/typography';
import { ColorRow } from './ColorRow';

const styles = StyleSheet.create({
  section: { marginHorizontal: 16, marginTop: 16 },
  title: { ...ovTypography('H5'), marginBottom: 8 },
});

interface BrandingSectionProps {
  readonly title: string;
  readonly children: ReactNode;
}

export const BrandingSection = ({ title, children }: BrandingSectionProps) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

type NamedPair = readonly [name: string, foreground: ColorText, background: ColorText];

const shadesOf = ({ lightest, light, base, dark, darkest }: ColorPalette): readonly NamedPair[] => [
  ['Lightest', lightest.foreground, lightest.background],
  ['Light', light.foreground, light.background],
  ['Base', base.foreground, base.background],
  ['Dark', dark.foreground, dark.background],
  ['Darkest', darkest.foreground, darkest.background],
];

const sectionsOf = ({
  navigation,
  primary,
  warning,
  danger,
  success,
  base,
}: BrandPalettes): readonly (readonly [title: string, pairs: readonly NamedPair[]])[] => [
  [
    'Navigation',
    [
      ['Base', navigation.foreground, navigation.background],
      ['Selected', navigation.selected, navigation.background],
      ['Hover', navigation.hover, navigation.background],
      ['Keyline', navigation.keyline, navigation.background],
      ['Avatar', navigation.avatarForeground, navigation.avatarBackground],
      ['Menu', navigation.menuForeground, navigation.background],
    ],
  ],
  ['Primary', shadesOf(primary)],
  ['Warning', shadesOf(warning)],
  ['Danger', shadesOf(danger)],
  ['Success', shadesOf(success)],
  [
    'Base',
    [
      ['Base', base.foreground, base.background],
      ['Foreground Light 9', base.foregroundLight9, base.background],
      ['Foreground Light 8', base.foregroundLight8, base.background],
      ['Foreground Light 7', base.foregroundLight7, base.background],
      ['Foreground Light 6', base.foregroundLight6, base.background],
      ['Foreground Light 5', base.foregroundLight5, base.background],
      ['Foreground Light 4', base.foregroundLight4, base.background],
      ['Foreground Light 3', base.foregroundLight3, base.background],
      ['Foreground Light 2', base.foregroundLight2, base.background],
      ['Foreground Light 1', base.foregroundLight1, base.background],
      ['Foreground Dark 1', base.foregroundDark1, base.background],
      ['Foreground Dark 2', base.foregroundDark2, base.background],
    ],
  ],
];

export const PaletteSections = ({ palette }: { readonly palette: BrandPalettes }) =>
  sectionsOf(palette).map(([title, pairs]) => (
    <BrandingSection key={title} title={title}>
      {pairs.map(([name, foreground, background]) => (
        <ColorRow background={background} foreground={foreground} key={name} name={name} />
      ))}
    </BrandingSection>
  ));
