/*
 * Draws one dot of a page indicator as a button that hands its own index to its owner. The active
 * dot is announced as selected and has no press handler, so a tap on it reports nothing.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '../buttons/touchables';
import { Colors } from '../theme/colors';

const styles = StyleSheet.create({
  dot: {
    backgroundColor: Colors.pageIndicatorInactiveColor,
    borderRadius: 4,
    height: 8,
    marginHorizontal: 4,
    width: 8,
  },
  active: { backgroundColor: Colors.pageIndicatorActiveColor },
});

/**
 * With the 8 by 8 dot this makes 44 by 16. Dots stand 8 apart, so the 4 on each side meet without
 * overlapping.
 */
const TOUCH_AREA = { bottom: 18, left: 4, right: 4, top: 18 };

type PageIndicatorProps = {
  readonly active: boolean;
  readonly index: number;
  readonly name?: string;
  readonly testID?: string;
  readonly onPressed: (index: number) => void;
};

export const PageIndicator = ({
  active,
  index,
  name = `${index + 1}`,
  testID = '',
  onPressed,
}: PageIndicatorProps) => (
  <Pressable
    accessibilityLabel={name}
    accessibilityRole="button"
    accessibilityState={{ selected: active }}
    hitSlop={TOUCH_AREA}
    onPress={active ? undefined : () => onPressed(index)}
    style={[styles.dot, active && styles.active]}
    testID={`${testID}${index}`}
  />
);
