import { useState } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';

import { Pressable } from '../../ui/buttons/touchables';
import { RadioButton } from '../../ui/choices/RadioButton';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { Colors } from '../../ui/theme/colors';
import {
  type FontStyleKind,
  ovFontStyle,
  ovTypography,
  type TypographyVariant,
} from '../../ui/theme/typography';
import { BrandingCard } from './BrandingCard';

const FONT_STYLES = ['normal', 'bold', 'italic', 'default'] as const;

const VARIANTS: readonly TypographyVariant[] = [
  'H1',
  'H2',
  'H3',
  'H4',
  'H5',
  'H6',
  'Body',
  'Small',
  'Tiny',
  'Very Tiny',
  'Modal Body',
  'Modal Title',
];

const styles = StyleSheet.create({
  page: { paddingTop: 16 },
  text: ovTypography('Body'),
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  chosen: { backgroundColor: Colors.cardDisabledFillColor },
});

const fontStyleOf = (kind: FontStyleKind | 'default'): TextStyle =>
  kind === 'default' ? {} : ovFontStyle(kind);

const linesOf = (style: TextStyle): string =>
  Object.entries(style)
    .map(([property, value]) => `${property}: ${value}`)
    .join('\n') || 'Nothing.';

export const BrandTypographyScreen = () => {
  const [fontStyle, setFontStyle] = useState<(typeof FONT_STYLES)[number]>('default');
  const [variant, setVariant] = useState<TypographyVariant>();

  return (
    <OvOuterScrollView contentContainerStyle={styles.page}>
      <BrandingCard title="OV Font Styles">
        <Text style={styles.text}>
          We support four font styles in the mobile project. Pick your style to see its
          specifications.
        </Text>
        {FONT_STYLES.map(kind => (
          <Pressable
            accessibilityRole="radio"
            accessibilityState={{ checked: kind === fontStyle }}
            key={kind}
            onPress={() => setFontStyle(kind)}
            style={styles.choice}
          >
            <RadioButton isSelected={kind === fontStyle} />
            <Text style={styles.text}>{kind}</Text>
          </Pressable>
        ))}
        <Text style={styles.text}>
          {`Style properties of "${fontStyle}":\n${linesOf(fontStyleOf(fontStyle))}`}
        </Text>
      </BrandingCard>
      <BrandingCard last title="OV Typography">
        <Text style={styles.text}>
          We support 12 typography in the mobile project. Tap on your style to see its
          specifications.
        </Text>
        {VARIANTS.map(name => (
          <Pressable
            accessibilityRole="radio"
            accessibilityState={{ checked: name === variant }}
            key={name}
            onPress={() => setVariant(name)}
            style={name === variant && styles.chosen}
          >
            <Text style={[ovTypography(name), fontStyleOf(fontStyle)]}>{name}</Text>
          </Pressable>
        ))}
        <Text style={styles.text}>
          {variant
            ? `Style properties of "${variant}":\n\n${linesOf(ovTypography(variant))}`
            : 'Choose a typography.'}
        </Text>
      </BrandingCard>
    </OvOuterScrollView>
  );
};
