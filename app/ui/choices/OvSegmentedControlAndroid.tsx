/*
 * Draws the segmented control for Android as a bordered row of equally wide segments, the current
 * one filled. The current index comes from `useCurrentSegment`, which the owner's `selectedIndex`
 * feeds and a tap sets directly. So the mark moves without waiting for the owner to render again.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme/colors';
import { growing } from '../theme/styles';
import { ovText } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { type SegmentedControlProps, useCurrentSegment } from './segments';

/**
 * Segments after the first draw the dividing line on their left, so three segments have two lines
 * and none doubles the outer border.
 */
const styles = StyleSheet.create({
  row: {
    ...growing,
    flexDirection: 'row',
    alignItems: 'stretch',
    backgroundColor: Colors.contentBackground,
    borderColor: Colors.selectedItemColor,
    borderRadius: 4,
    borderWidth: 1,
  },
  segment: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: 5 },
  notFirst: { borderLeftColor: Colors.selectedItemColor, borderLeftWidth: 1 },
  selected: { backgroundColor: Colors.selectedItemColor },
  text: { ...ovText(13, Colors.selectedItemColor), textAlign: 'center' },
  selectedText: { color: 'white' },
});

/**
 * Extends the touch upwards and downwards only; at the sides it would reach into the neighbouring
 * segments.
 */
const TOUCH_AREA = { bottom: 9, top: 9 };

export const OvSegmentedControlAndroid = ({
  values,
  selectedIndex,
  onChange,
  style,
}: SegmentedControlProps) => {
  const [currentIndex, setCurrentIndex] = useCurrentSegment(selectedIndex);

  return (
    <View style={[styles.row, style]}>
      {values.map((value, index) => {
        const isSelected = index === currentIndex;

        return (
          <PlatformTouchable
            accessibilityState={{ selected: isSelected }}
            delayPressIn={0}
            hitSlop={TOUCH_AREA}
            key={`${index}_${value}`}
            onPress={() => {
              // Runs for the current segment as well: two taps on the second segment call
              // `onChange(1)` twice, so the owner must cope with an index it already has.
              setCurrentIndex(index);
              onChange(index);
            }}
          >
            <View
              style={[styles.segment, index > 0 && styles.notFirst, isSelected && styles.selected]}
            >
              <WholeWords style={[styles.text, isSelected && styles.selectedText]}>
                {value}
              </WholeWords>
            </View>
          </PlatformTouchable>
        );
      })}
    </View>
  );
};
