import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ovTypography, type TypographyVariant } from './typography';

const styles = StyleSheet.create({ line: { alignSelf: 'flex-start', justifyContent: 'center' } });

type InFirstLineProps = {
  /** How the text looks that it stands beside. */
  readonly of: TypographyVariant;
  readonly children: ReactNode;
};

/** For an icon or a box beside a text: in the middle of its first line, however large the phone draws it. */
export const InFirstLine = ({ of, children }: InFirstLineProps) => {
  const { lineHeight = 0 } = ovTypography(of);
  const minHeight = lineHeight * useWindowDimensions().fontScale;
  return <View style={[styles.line, { minHeight }]}>{children}</View>;
};
