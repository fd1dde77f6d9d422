import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { asLabel, asLabelAlone } from '../../core/i18n/joining';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import type { Maybe } from '../../core/values/valueTests';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovFontStyle, ovText } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import { TxGrantExerciseGain } from './TxGrantExerciseGain';

export interface GrantInfoRow {
  /** Without one the value stands alone. */
  readonly label?: Maybe<string>;
  readonly value?: Maybe<string>;
  readonly warningHighlight?: boolean;
  /** This row explains why there is no gain. */
  readonly rowType?: 'estimatedGain';
}

const ROW_HEIGHT = 21;

const cell = { ...ovText(FontMetrics.normalFontSize), lineHeight: ROW_HEIGHT };

const styles = StyleSheet.create({
  // Also in a row, it is no wider than its place.
  block: { flexShrink: 1 },
  // A name for which the date leaves no room has the next line.
  heading: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: 4 },
  date: {
    ...ovFontStyle('bold'),
    color: Colors.headingText,
    fontSize: FontMetrics.largeFontSize,
    marginRight: 6,
  },
  name: { ...ovText(FontMetrics.largeFontSize, Colors.headingText), flexShrink: 1 },
  wrapping: { flexWrap: 'wrap' },
  columns: { flexDirection: 'row' },
  // Long labels give way, once there is no gap left: a value is always read whole.
  labels: { flexShrink: 1 },
  gap: { flexShrink: 1_000_000, width: ROW_HEIGHT },
  values: { maxWidth: '100%' },
  valueLine: { alignItems: 'center', flexDirection: 'row' },
  label: { ...cell, color: Colors.bodyText },
  value: { ...cell, color: Colors.headingText, flexShrink: 1 },
  enlarged: { flexShrink: 1, lineHeight: undefined },
  warning: { color: Colors.stockNegativeBackground },
});

type SotGrantDescriptionComponentProps = {
  readonly headerDate: Maybe<string>;
  readonly headerName: string;
  readonly infoRows: readonly GrantInfoRow[];
  readonly overrideStyle?: StyleProp<TextStyle>;
  readonly isEstimatedGainEqualToZero?: boolean;
};

/** A grant, an award or a savings contract, as it is offered and reviewed. */
export const SotGrantDescriptionComponent = ({
  headerDate,
  headerName,
  infoRows,
  overrideStyle,
  isEstimatedGainEqualToZero = false,
}: SotGrantDescriptionComponentProps) => {
  const isEnlarged = useHasEnlargedTexts();
  const numberOfLines = isEnlarged ? undefined : 1;

  // A screen reader hears each label with its value.
  const labelOf = ({ label }: GrantInfoRow, index: number) => (
    <Text
      aria-hidden
      key={`label_${index}`}
      numberOfLines={numberOfLines}
      style={[styles.label, isEnlarged && styles.enlarged, overrideStyle]}
      testID={tID('grantDetailsLabelRow')}
    >
      {label ? `${asLabelAlone(label)}\u00a0\u00a0` : ''}
    </Text>
  );
  const valueOf = ({ label, value, warningHighlight, rowType }: GrantInfoRow, index: number) => (
    <View key={`value_${index}`} style={styles.valueLine}>
      <Text
        accessibilityLabel={label ? asLabel(label) + (value ?? '') : undefined}
        numberOfLines={numberOfLines}
        style={[
          styles.value,
          isEnlarged && styles.enlarged,
          overrideStyle,
          warningHighlight && styles.warning,
        ]}
        testID={tID('grantDetailsValueRow')}
      >
        {value}
      </Text>
      {rowType === 'estimatedGain' && isEstimatedGainEqualToZero && <TxGrantExerciseGain />}
    </View>
  );

  return (
    <View style={styles.block} testID={tID('exerciseContainer')}>
      <View style={styles.heading}>
        <Text style={[styles.date, overrideStyle]} testID={tID('exerciseHeaderDate')}>
          {formatJsonLocalDate(headerDate)}
        </Text>
        <Text
          numberOfLines={numberOfLines}
          style={[styles.name, overrideStyle]}
          testID={tID('exerciseHeaderName')}
        >
          ({headerName})
        </Text>
      </View>
      {isEnlarged ? (
        infoRows.map((row, index) => (
          <View key={index} style={[styles.columns, styles.wrapping]}>
            {labelOf(row, index)}
            {valueOf(row, index)}
          </View>
        ))
      ) : (
        <View style={styles.columns}>
          <View style={styles.labels} testID={tID('grantDetailNamesContainer')}>
            {infoRows.map(labelOf)}
          </View>
          <View style={styles.gap} />
          <View style={styles.values} testID={tID('grantDetailValuesContainer')}>
            {infoRows.map(valueOf)}
          </View>
        </View>
      )}
    </View>
  );
};
