/*
 * Renders text in one of the theme's named styles. The caller's style comes second in the array
 * and so wins over the variant's values.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from './ThemeContext';
import type { TypographyVariant } from './themeTypography';

type TypographyProps = {
  readonly variant?: TypographyVariant;
  readonly style?: StyleProp<TextStyle>;
  readonly children?: ReactNode;
};

export const Typography = ({ variant = 'paragraph', style, children }: TypographyProps) => (
  <Text style={[useTheme().typography[variant], style]}>{children}</Text>
);
