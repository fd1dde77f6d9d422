/*
 * Draws the segmented control for iOS as a grey track on which the current segment stands out as a
 * white, shadowed plate. As on Android, a tap sets the index from `useCurrentSegment` and then
 * tells the owner. Here a tap on the current segment does neither.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../buttons/touchables';
import { ovText } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';
import { type SegmentedControlProps, useCurrentSegment } from './segments';

/**
 * The segment's radius of 7 is the track's 9 less its padding of 2, which keeps the two curves
 * parallel.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    alignItems: 'stretch',
    backgroundColor: '#eeeeef',
    borderRadius: 9,
    minHeight: 32,
    padding: 2,
  },
  segment: {
    alignItems: 'center',
    borderRadius: 7,
    flex: 1,
    justifyContent: 'center',
    padding: 4,
  },
  selected: {
    backgroundColor: 'white',
    shadowColor: 'black',
    shadowOffset: { height: 3, width: 0 },
    shadowOpacity: 0.12,
    shadowRadius: 4,
  },
  pressed: { opacity: 0.4 },
  text: { ...ovText(13, 'black'), textAlign: 'center' },
  selectedText: { fontWeight: '600' },
});

/**
 * At its least height the track leaves a segment 32 - 2 - 2 = 28; with 8 more above and below, 44
 * can be touched.
 */
const TOUCH_AREA = { bottom: 8, top: 8 };

/**
 * The phone's own control in the app's typeface. Like that, it stays silent when its choice is
 * touched again.
 */
export const OvSegmentedControlIOS = ({
  values,
  selectedIndex,
  onChange,
  style,
}: SegmentedControlProps) => {
  const [currentIndex, setCurrentIndex] = useCurrentSegment(selectedIndex);

  return (
    <View style={[styles.track, style]}>
      {values.map((value, index) => {
        const isSelected = index === currentIndex;

        // The key joins index and value, so two segments with the same text still differ. The fade
        // on press is left out for the current segment, where a tap has no effect.
        return (
          <Pressable
            accessibilityRole="button"
            accessibilityState={{ selected: isSelected }}
            hitSlop={TOUCH_AREA}
            key={`${index}_${value}`}
            onPress={() => {
              if (!isSelected) {
                setCurrentIndex(index);
                onChange(index);
              }
            }}
            style={({ pressed }) => [
              styles.segment,
              isSelected && styles.selected,
              pressed && !isSelected && styles.pressed,
            ]}
          >
            <WholeWords style={[styles.text, isSelected && styles.selectedText]}>
              {value}
            </WholeWords>
          </Pressable>
        );
      })}
    </View>
  );
};
