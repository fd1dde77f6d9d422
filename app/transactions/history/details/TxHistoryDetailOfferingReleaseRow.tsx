/*
 * Draws one label and value pair of a release, with an optional line above and a note below.
 * Normally the two texts share the width of one line; with enlarged texts the row may wrap
 * instead. The component has no state of its own beyond the text size it asks the hook for.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../ui/theme/colors';
import { tID } from '../../../ui/theme/testIds';
import { FontMetrics, ovFontStyle, ovText } from '../../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../../ui/theme/useHasEnlargedTexts';
import type { ReleaseRow } from './offeringReleaseRows';

const text = ovText(FontMetrics.optionsCellFontSize);

/** Not `flex`, for which a phone would take no other `flexBasis`. */
const half = { flexBasis: 0, flexGrow: 1, flexShrink: 1 } as const;

const styles = StyleSheet.create({
  line: { backgroundColor: Colors.hairlineSeparator, height: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', paddingLeft: 12, paddingRight: 10, paddingVertical: 8 },
  wrapped: { flexWrap: 'wrap' },
  label: { ...text, ...half, color: Colors.bodyTextVeryDark, paddingRight: 8 },
  value: {
    ...text,
    ...half,
    color: Colors.bodyTextLight,
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
  },
  longValue: { flexGrow: 2 },
  // A value that has no room beside its label stands below it.
  enlarged: { flexBasis: 'auto' },
  bold: { ...ovFontStyle('bold'), color: Colors.bodyText, fontVariant: [] },
  note: {
    ...text,
    color: Colors.bodyTextLight,
    fontSize: FontMetrics.tinyFontSize,
    paddingBottom: 8,
    paddingLeft: 12,
    paddingRight: 10,
    textAlign: 'right',
  },
});

/**
 * In characters. A value of 25 keeps to its half, one of 26 grows twice as fast as the label: of
 * 300 points the value then gets about 200 instead of 150.
 */
const LONGEST_HALF_VALUE = 25;

export const TxHistoryDetailOfferingReleaseRow = ({
  leftText,
  rightText,
  rightTextBolded,
  note,
  hasLineAbove,
}: ReleaseRow) => {
  // Wrapping needs both style changes. With the zero basis of `half` the two texts would count as
  // fitting on one line, so `enlarged` puts the basis back to the text's own width.
  const isEnlarged = useHasEnlargedTexts();
  // Test IDs come from the label without its spaces and in lower case: "Total Value" gives
  // totalvalue-left and totalvalue-right. Rows with the same label share their IDs, and changing a
  // label changes them.
  const key = leftText.replace(/ /g, '').toLowerCase();
  return (
    <>
      {hasLineAbove && <View style={styles.line} />}
      <View style={[styles.row, isEnlarged && styles.wrapped]}>
        <Text style={[styles.label, isEnlarged && styles.enlarged]} testID={tID(`${key}-left`)}>
          {leftText}
        </Text>
        <Text
          style={[
            styles.value,
            rightText.length > LONGEST_HALF_VALUE && styles.longValue,
            isEnlarged && styles.enlarged,
            rightTextBolded && styles.bold,
          ]}
          testID={tID(`${key}-right`)}
        >
          {rightText}
        </Text>
      </View>
      {note && <Text style={styles.note}>{note}</Text>}
    </>
  );
};
