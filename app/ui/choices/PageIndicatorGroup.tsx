/*
 * Sets the dots in a row between two stretching side areas and turns every tap into a page index
 * for the owner. A dot reports its index directly, while the sides go through a range check
 * because a step can leave the range. Nothing is stored here, so the marked dot moves only when a
 * new activeIndex comes in.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../buttons/touchables';
import { PageIndicator } from './PageIndicator';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 24, justifyContent: 'center' },
  side: { alignSelf: 'stretch', flex: 1 },
});

type PageIndicatorGroupProps = {
  readonly count: number;
  readonly activeIndex: number;
  readonly names?: readonly string[];
  readonly testID?: string;
  readonly parentKey?: string;
  readonly onIndicatorPressed: (index: number) => void;
};

/** The dots, and a free area on both sides of them that moves one page back or on. */
export const PageIndicatorGroup = ({
  count,
  activeIndex,
  names,
  testID = '',
  parentKey = '',
  onIndicatorPressed,
}: PageIndicatorGroupProps) => {
  // A count of 3 gives 0, 1, 2; one page or none gives no dots.
  const indexes = count > 1 ? [...Array(count).keys()] : [];
  const moveTo = (index: number) => {
    // With 3 pages, the right side asks for 3 on the last page and the left for -1 on the first;
    // both are dropped.
    if (index >= 0 && index < count) {
      onIndicatorPressed(index);
    }
  };

  return (
    <View style={styles.row} testID={`${testID}PageIndicatorGroup`}>
      <Pressable
        accessible={false}
        onPress={() => moveTo(activeIndex - 1)}
        style={styles.side}
        tabIndex={-1}
      />
      {indexes.map(index => (
        <PageIndicator
          active={index === activeIndex}
          index={index}
          key={`${parentKey}_${index}`}
          name={names?.[index]}
          onPressed={onIndicatorPressed}
          testID={`${testID}Page`}
        />
      ))}
      <Pressable
        accessible={false}
        onPress={() => moveTo(activeIndex + 1)}
        style={styles.side}
        tabIndex={-1}
      />
    </View>
  );
};
