import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';

import { isPlatformAndroid } from '../../core/device/device';

export type LimitedTextProps = TextProps & {
  readonly largestScale: number;
  readonly ref?: Ref<Text>;
};

/** The phone enlarges its letters and lines no further than so many times, and never makes them smaller. */
export const LimitedText = ({ largestScale, style, ...props }: LimitedTextProps) => {
  const { fontScale } = useWindowDimensions();
  const scale = Math.max(1, largestScale);
  const isLimited = fontScale > scale;
  const { lineHeight } = StyleSheet.flatten(style) ?? {};
  // Android limits only the letters: its lines would stand far apart.
  const hasHighLines = isLimited && isPlatformAndroid() && lineHeight !== undefined;

  return (
    <Text
      {...props}
      maxFontSizeMultiplier={isLimited ? scale : undefined}
      style={hasHighLines ? [style, { lineHeight: (lineHeight * scale) / fontScale }] : style}
    />
  );
};
