import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type SegmentedControlProps = {
  readonly values: readonly string[];
  /** -1 marks no segment. */
  readonly selectedIndex: number;
  readonly onChange: (index: number) => void;
  readonly style?: StyleProp<ViewStyle>;
};

/** A touched segment is marked at once; another index from the owner takes its place. */
export const useCurrentSegment = (selectedIndex: number) => {
  const [currentIndex, setCurrentIndex] = useState(selectedIndex);
  const [passedIndex, setPassedIndex] = useState(selectedIndex);

  if (selectedIndex !== passedIndex) {
    setPassedIndex(selectedIndex);
    setCurrentIndex(selectedIndex);
  }

  return [currentIndex, setCurrentIndex] as const;
};
