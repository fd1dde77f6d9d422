/*
 * Lays out a grant as a heading, with its date and bracketed name, above two columns that are both
 * mapped from infoRows. Labels and values are separate lists, so a label stands beside its value
 * only because both columns keep the same order, one line per row and the same line height. The
 * label column is hidden from screen readers, and each value with a label carries that label in
 * its accessibility text instead. A row marked as the estimated gain gets an extra element beside
 * its value when the gain is zero.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { formatJsonLocalDate } from '../../../core/values/formatDates';
import type { Maybe } from '../../../core/values/valueTests';
import { Colors } from '../../../ui/theme/colors';
import { tID } from '../../../ui/theme/testIds';
import { FontMetrics, ovFontStyle, ovText } from '../../../ui/theme/typography';
import { TxGrantExerciseGain } from './TxGrantExerciseGain';

export interface GrantInfoRow {
  /** Without one the value stands alone. */
  readonly label?: Maybe<string>;
  /**
   * A missing value still yields an element in the values column, and with a label a screen reader
   * hears the label and its colon alone.
   */
  readonly value?: Maybe<string>;
  /**
   * Colours the value and not its label. The warning style comes last in the list, so it wins over
   * a colour in overrideStyle.
   */
  readonly warningHighlight?: boolean;
  /** This row explains why there is no gain. */
  readonly rowType?: 'estimatedGain';
}

/**
 * Line height of the cells in both columns, and also the gap between the columns.
 */
const ROW_HEIGHT = 21;

/**
 * Shared by label and value to keep the rows level: the third row starts at 2 × 21 = 42 in either
 * column. A different height in one of them would move each further row away from its partner.
 */
const cell = { ...ovText(FontMetrics.normalFontSize), lineHeight: ROW_HEIGHT };

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', marginBottom: 4 },
  date: {
    ...ovFontStyle('bold'),
    color: Colors.headingText,
    fontSize: FontMetrics.largeFontSize,
    marginRight: 6,
  },
  name: { ...ovText(FontMetrics.largeFontSize, Colors.headingText), flex: 1 },
  columns: { flexDirection: 'row' },
  // Long labels give way: a value is always read whole.
  labels: { flexShrink: 1 },
  values: { marginLeft: ROW_HEIGHT, maxWidth: '100%' },
  valueLine: { alignItems: 'center', flexDirection: 'row' },
  label: { ...cell, color: Colors.bodyText },
  value: { ...cell, color: Colors.headingText, flexShrink: 1 },
  warning: { color: Colors.stockNegativeBackground },
});

type SotGrantDescriptionComponentProps = {
  readonly headerDate: Maybe<string>;
  readonly headerName: string;
  readonly infoRows: readonly GrantInfoRow[];
  readonly overrideStyle?: StyleProp<TextStyle>;
  /**
   * Takes effect only together with a row whose rowType is 'estimatedGain'.
   */
  readonly isEstimatedGainEqualToZero?: boolean;
};

/** A grant, an award or a savings contract, as it is offered and reviewed. */
export const SotGrantDescriptionComponent = ({
  headerDate,
  headerName,
  infoRows,
  overrideStyle,
  isEstimatedGainEqualToZero = false,
}: SotGrantDescriptionComponentProps) => (
  <View testID={tID('exerciseContainer')}>
    <View style={styles.heading}>
      <Text style={[styles.date, overrideStyle]} testID={tID('exerciseHeaderDate')}>
        {formatJsonLocalDate(headerDate)}
      </Text>
      <Text
        numberOfLines={1}
        style={[styles.name, overrideStyle]}
        testID={tID('exerciseHeaderName')}
      >
        ({headerName})
      </Text>
    </View>
    <View style={styles.columns}>
      {/* A screen reader hears each label with its value. */}
      <View aria-hidden style={styles.labels} testID={tID('grantDetailNamesContainer')}>
        {infoRows.map(({ label }, index) => (
          <Text
            key={index}
            numberOfLines={1}
            style={[styles.label, overrideStyle]}
            testID={tID('grantDetailsLabelRow')}
          >
            {label ? `${label}:\u00a0\u00a0` : ''}
          </Text>
        ))}
      </View>
      <View style={styles.values} testID={tID('grantDetailValuesContainer')}>
        {infoRows.map(({ label, value, warningHighlight, rowType }, index) => (
          <View key={index} style={styles.valueLine}>
            <Text
              accessibilityLabel={label ? `${label}: ${value ?? ''}` : undefined}
              numberOfLines={1}
              style={[styles.value, overrideStyle, warningHighlight && styles.warning]}
              testID={tID('grantDetailsValueRow')}
            >
              {value}
            </Text>
            {rowType === 'estimatedGain' && isEstimatedGainEqualToZero && <TxGrantExerciseGain />}
          </View>
        ))}
      </View>
    </View>
  </View>
);
