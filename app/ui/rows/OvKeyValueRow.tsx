/*
 * Draws a label at the left and its value at the right, with an optional badge after the label and
 * an optional chevron at the edge. It first decides whether the row counts as enlarged, by the
 * phone's text size or by a long unbroken value. If so, the two columns may wrap below each other;
 * if not, `rightColumnStyle` and `preferLabelWrap` share out the width between them.
 */
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isStringPresent } from '../../core/values/valueTests';
import chevronIcon from '../../images/icon/chevronForward21.png';
import { Colors } from '../theme/colors';
import { FontMetrics, ovText } from '../theme/typography';
import { useHasEnlargedTexts } from '../theme/useHasEnlargedTexts';
import { WholeWords } from '../theme/WholeWords';
import { Badge } from './Badge';

/**
 * Shared by label and value, so that both have the same size and line up.
 */
const textStyle = ovText(FontMetrics.optionsCellFontSize);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'stretch',
    justifyContent: 'space-between',
    backgroundColor: Colors.contentBackground,
    borderBottomColor: Colors.hairlineSeparator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingBottom: 8,
    paddingLeft: 12,
    paddingRight: 8,
    paddingTop: 8,
  },
  enlarged: { flexWrap: 'wrap' },
  enlargedLabel: { flexWrap: 'wrap' },
  enlargedValue: { flexGrow: 1, flexShrink: 1 },
  rowWithIndicator: { paddingBottom: 12, paddingRight: 34, paddingTop: 12 },
  rowWithoutIndicator: { paddingRight: 10 },
  leftColumn: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 1,
    paddingRight: 4,
  },
  rightColumn: { alignSelf: 'flex-start' },
  flexible: { flex: 1 },
  // However long the label or the value, the other keeps a place to be read in.
  wrappingValue: { flex: 1, minWidth: '45%' },
  wholeValue: { flexGrow: 1, maxWidth: '70%' },
  valueBesideWrappingLabel: { maxWidth: '70%' },
  leftText: { ...textStyle, color: Colors.bodyTextVeryDark, flexShrink: 1, textAlign: 'left' },
  rightText: { ...textStyle, color: Colors.bodyTextLight, textAlign: 'right' },
  badge: { backgroundColor: `${Colors.successColor}33`, marginLeft: 10 },
  badgeText: { color: Colors.successColor },
  indicator: { bottom: 0, justifyContent: 'center', position: 'absolute', right: 6, top: 0 },
  chevron: { height: 21, opacity: 0.5, width: 21 },
});

type OvKeyValueRowProps = {
  readonly testID?: string;
  readonly leftText?: string;
  readonly rightText?: string;
  /**
   * Drawn only when it has a text, within the label's column, so it takes room from the label and
   * not from the value.
   */
  readonly badgeLabel?: string;
  /** "invisible" keeps the chevron's place, so that rows with and without one line up. */
  readonly disclosureIndicator?: 'visible' | 'invisible';
  /** Gives the free width to the label, which wraps in it; else the value has it. */
  readonly preferLabelWrap?: boolean;
  readonly rowExtraStyle?: StyleProp<ViewStyle>;
  /**
   * The extra styles of the columns and texts come last and win over the widths chosen here; a
   * width set in them switches off that sharing.
   */
  readonly leftRowExtraStyle?: StyleProp<ViewStyle>;
  readonly rightRowExtraStyle?: StyleProp<ViewStyle>;
  readonly leftTextExtraStyle?: StyleProp<TextStyle>;
  readonly rightTextExtraStyle?: StyleProp<TextStyle>;
};

/** An amount, a date or an account number never breaks in two: beside one, it is the label that wraps. */
const LONGEST_WHOLE_VALUE = 20;

/** Leaves a label no room beside it on a small phone: both stand as enlarged texts do, in two lines where need be. */
const LONG_NUMBER = /^[!-~]{21,}$/;

/**
 * Used only for rows that are not enlarged. When the label is preferred, its column takes the free
 * width and the value is held to 70% of the row.
 */
const rightColumnStyle = (preferLabelWrap: boolean, value: string) => {
  if (preferLabelWrap) {
    return styles.valueBesideWrappingLabel;
  }
  // "12 March 2025" has 13 characters and stays whole. A sentence of 30 characters with spaces may
  // wrap, but keeps at least 45% of the row. A longer value without a space counts as whole, too,
  // as there is no space to break it at.
  const isWhole = value.length <= LONGEST_WHOLE_VALUE || !value.includes(' ');
  return isWhole ? styles.wholeValue : styles.wrappingValue;
};

export const OvKeyValueRow = ({
  testID,
  leftText,
  rightText = '',
  badgeLabel,
  disclosureIndicator,
  preferLabelWrap = false,
  rowExtraStyle,
  leftRowExtraStyle,
  rightRowExtraStyle,
  leftTextExtraStyle,
  rightTextExtraStyle,
}: OvKeyValueRowProps) => {
  // The hook has to stand first: after the test, a long number would skip it, and React needs the
  // same hooks in every render. An account number of 22 characters without spaces makes the row
  // enlarged; written in groups with spaces it does not match, and wraps as other long values do.
  const isEnlarged = useHasEnlargedTexts() || LONG_NUMBER.test(rightText);
  // Without a testID the inner ids stand alone, as "LeftText" and "RightText", and are the same in
  // every such row.
  const idPrefix = testID ?? '';

  // The padding for the indicator comes after `rowExtraStyle`, so a caller cannot take the
  // chevron's place away by a smaller `paddingRight`. The chevron lies over the row, 21 wide and 6
  // from the edge; of the 34 kept free, 7 remain between it and the value.
  return (
    <View
      style={[
        styles.row,
        isEnlarged && styles.enlarged,
        rowExtraStyle,
        disclosureIndicator ? styles.rowWithIndicator : styles.rowWithoutIndicator,
      ]}
      testID={testID}
    >
      <View
        style={[
          styles.leftColumn,
          isEnlarged ? styles.enlargedLabel : preferLabelWrap && styles.flexible,
          leftRowExtraStyle,
        ]}
      >
        <WholeWords style={[styles.leftText, leftTextExtraStyle]} testID={`${idPrefix}LeftText`}>
          {leftText}
        </WholeWords>
        {isStringPresent(badgeLabel) && (
          <Badge
            label={badgeLabel}
            style={styles.badge}
            testID={`${idPrefix}BadgeLabel`}
            textStyle={styles.badgeText}
          />
        )}
      </View>
      <View
        style={[
          styles.rightColumn,
          isEnlarged ? styles.enlargedValue : rightColumnStyle(preferLabelWrap, rightText),
          rightRowExtraStyle,
        ]}
      >
        <WholeWords style={[styles.rightText, rightTextExtraStyle]} testID={`${idPrefix}RightText`}>
          {rightText}
        </WholeWords>
      </View>
      {disclosureIndicator === 'visible' && (
        <View style={styles.indicator}>
          <Image source={chevronIcon} style={styles.chevron} testID={`${idPrefix}ChevronForward`} />
        </View>
      )}
    </View>
  );
};
