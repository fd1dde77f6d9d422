import { Text, type TextProps } from 'react-native';
import type { Ref } from 'react';

import { getScreenWidth } from '../../core/device/device';
import { amountWidth, scaleToFit } from './amountWidth';

const LARGEST_SCALE = 1.5;
const LARGEST_SIZE = 24 * LARGEST_SCALE;
const PAGE_MARGIN = 16;

const largestScaleOf = (text: TextProps['children']): number => {
  const words = typeof text === 'string' ? text.split(/[ \n-]/) : [];
  const widest = Math.max(0, ...words.map(word => amountWidth(word, LARGEST_SIZE)));
  const room = getScreenWidth() - 2 * PAGE_MARGIN;
  return Math.max(1, LARGEST_SCALE * scaleToFit(widest, room));
};

/**
 * For H5 and what is larger. The phone enlarges it less than other texts: at twice its size it would fill
 * a small screen, and break within its words.
 */
export const LargeText = (props: TextProps & { readonly ref?: Ref<Text> }) => (
  <Text maxFontSizeMultiplier={largestScaleOf(props.children)} {...props} />
);
