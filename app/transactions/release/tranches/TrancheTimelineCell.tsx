/*
 * Draws a vest as a row with a narrow column on the left and its date, description and release
 * method on the right. The presence of onSelect decides the form: without it the column shows a
 * bubble on a timeline, with it a checkbox, and the whole row becomes pressable. Whether the box
 * is checked comes from the tranche, so a press shows only once the parent has passed down the
 * changed tranche.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { formatJsonLocalDate } from '../../../core/values/formatDates';
import checkedBox from '../../../images/checkbox/ic_check_box.png';
import emptyBox from '../../../images/checkbox/ic_check_box_outline_blank.png';
import { OvTouchFeedback } from '../../../ui/rows/OvTouchFeedback';
import { Branding, Colors } from '../../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../../ui/theme/useHasEnlargedTexts';
import { Timeline } from '../../../ui/timeline/Timeline';
import { CONTAINER_WIDTH, styles as timelineStyles } from '../../../ui/timeline/timelineStyles';
import { trancheDescription } from './trancheDescription';
import type { ReleaseElectionTranche } from './trancheElectionRules';

const { background: bubbleColor } = Branding.primary.base;

/**
 * The heights depend on each other. The box begins 20 below the top of the row and the texts 16
 * below it, which puts the box beside the date; changing one of these moves them apart.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: Colors.contentBackground, flexDirection: 'row', paddingRight: 16 },
  column: { width: CONTAINER_WIDTH },
  // As high as what stands above the bubble and the box.
  lineAbove: { height: 20 },
  bubble: { borderColor: bubbleColor },
  filledBubble: { backgroundColor: bubbleColor },
  box: { height: 16, marginLeft: 15, width: 16 },
  texts: { flex: 1, paddingBottom: 8, paddingTop: 16 },
  date: { ...ovTypography('Small'), ...ovFontStyle('bold') },
  description: { ...ovTypography('Tiny'), color: Colors.paragraphSubTextColour },
  method: { ...ovTypography('Body'), marginTop: 4 },
});

type TrancheTimelineCellProps = {
  readonly tranche: ReleaseElectionTranche;
  readonly isFirst: boolean;
  /** Vests on the next date of all. */
  readonly isNext: boolean;
  /** Without one the vest is only told. */
  readonly onSelect?: (isSelected: boolean) => void;
};

/** One future vest, on a line through all of them or to be selected. */
export const TrancheTimelineCell = ({
  tranche,
  isFirst,
  isNext,
  onSelect,
}: TrancheTimelineCellProps) => {
  const { vestLocalDate, electedReleaseMethodDescription, selected } = tranche;
  // Undefined lifts the limit, so that enlarged texts wrap instead of being cut off after one
  // line. The release method below has no limit in either case.
  const numberOfLines = useHasEnlargedTexts() ? undefined : 1;
  // The piece of line above is hidden in the first row, where nothing precedes it, and in all rows
  // while selecting. Its container keeps its height of 20 even so, and bubble or box stay at the
  // same level in every row. The line below the bubble is drawn for the last vest too.
  const cell = (
    <View style={styles.row}>
      <View style={styles.column}>
        <View style={styles.lineAbove}>
          <Timeline eventType="UPCOMING" hide={isFirst || !!onSelect} />
        </View>
        {onSelect ? (
          <Image
            source={selected ? checkedBox : emptyBox}
            style={styles.box}
            tintColor={selected ? Colors.lightBackgroundInteractiveColor : Colors.tabBarItem}
          />
        ) : (
          <>
            <View
              style={[timelineStyles.bubbleView, styles.bubble, isNext && styles.filledBubble]}
            />
            <Timeline eventType="UPCOMING" hide={false} />
          </>
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={numberOfLines} style={styles.date}>
          {formatJsonLocalDate(vestLocalDate)}
        </Text>
        <Text numberOfLines={numberOfLines} style={styles.description}>
          {trancheDescription(tranche)}
        </Text>
        <Text style={styles.method}>{electedReleaseMethodDescription}</Text>
      </View>
    </View>
  );
  // The press reports the state wanted, not the present one: a selected vest sends false. The row
  // carries the role and state of a checkbox for screen readers, as the box itself is just an
  // image.
  return onSelect ? (
    <OvTouchFeedback
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      onPress={() => onSelect(!selected)}
      pressColor={Colors.lightBackgroundInteractiveColor}
    >
      {cell}
    </OvTouchFeedback>
  ) : (
    cell
  );
};
