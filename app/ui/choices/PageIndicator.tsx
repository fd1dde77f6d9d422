import { Pressable, StyleSheet } from 'react-native';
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

const TOUCH_AREA = { bottom: 18, left: 4, right: 4, top: 18 };

type PageIndicatorProps = {
  readonly active: boolean;
  readonly index: number;
  readonly testID?: string;
  readonly onPressed: (index: number) => void;
};

export const PageIndicator = ({ active, index, testID = '', onPressed }: PageIndicatorProps) => (
  <Pressable
    accessibilityLabel={`${index + 1}`}
    accessibilityRole="button"
    accessibilityState={{ selected: active }}
    hitSlop={TOUCH_AREA}
    onPress={active ? undefined : () => onPressed(index)}
    style={[styles.dot, active && styles.active]}
    testID={`${testID}${index}`}
  />
);
