import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  card: {
    backgroundColor: Colors.contentBackground,
    borderRadius: 16,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
    gap: 8,
    marginBottom: 16,
    marginHorizontal: 16,
    padding: 16,
  },
  last: { marginBottom: 32 },
  title: { ...ovTypography('H5'), ...ovFontStyle('normal'), textAlign: 'center' },
});

interface BrandingCardProps {
  readonly title: string;
  readonly last?: boolean;
  readonly children: ReactNode;
}

export const BrandingCard = ({ title, last = false, children }: BrandingCardProps) => (
  <View style={[styles.card, last && styles.last]}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);
