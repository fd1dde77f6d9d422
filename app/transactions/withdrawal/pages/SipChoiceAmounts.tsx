/*
 * Shows the amounts that a choice takes, in one of three forms. Amounts that consist of a text are
 * drawn as that text; with enlarged fonts each row becomes a line of its own; otherwise the rows
 * form a table built column by column. The joined lines serve the enlarged form as visible text
 * and the table as its accessibility label.
 */
import { StyleSheet, Text, View } from 'react-native';

import { joinList, joinPhrases } from '../../../core/i18n/joining';
import { Colors } from '../../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../../ui/theme/useHasEnlargedTexts';
import type { SipAmounts } from '../sipAmounts';

/**
 * The total stretches over its column so that the line above it spans the full width, although the
 * column aligns its cells to the end; textAlign keeps the figure at the right.
 */
const styles = StyleSheet.create({
  bold: { ...ovTypography('Small'), ...ovFontStyle('bold'), color: Colors.bodyText },
  table: { flexDirection: 'row' },
  labels: { flexShrink: 1, paddingRight: 8 },
  amounts: { alignItems: 'flex-end' },
  cell: {
    ...ovTypography('Small'),
    color: Colors.bodyText,
    fontVariant: ['tabular-nums'],
    paddingVertical: 1,
  },
  total: {
    ...ovFontStyle('bold'),
    alignSelf: 'stretch',
    borderTopColor: Colors.hairlineSeparator,
    borderTopWidth: StyleSheet.hairlineWidth,
    textAlign: 'right',
  },
  link: { paddingHorizontal: 4 },
});

/** How much of which money source a choice takes. */
export const SipChoiceAmounts = ({ amounts }: { readonly amounts: SipAmounts }) => {
  // Called before the first return, since hooks must run in the same order on each render.
  const isEnlarged = useHasEnlargedTexts();
  if ('text' in amounts) {
    return <Text style={styles.bold}>{amounts.text}</Text>;
  }
  const { rows, total } = amounts;
  // The total comes last: with two rows, indexes 0 and 1 are plain cells and index 2 is the bold
  // total.
  const lines = [...rows, total].map(({ label, allocated, link, maximum }) =>
    joinPhrases(label, allocated, link, maximum),
  );
  if (isEnlarged) {
    return lines.map((line, index) => (
      <Text key={line} style={index < rows.length ? styles.cell : styles.bold}>
        {line}
      </Text>
    ));
  }
  // Without a text the line over its total would read like a minus sign.
  const fields = (['allocated', 'link', 'maximum'] as const).filter(field => total[field]);
  /** Columns, so that the points of all amounts stand below each other. */
  const column = (field: (typeof fields)[number]) => (
    <View key={field} style={styles.amounts}>
      {[...rows, total].map((row, index) => (
        <Text
          key={index}
          style={[styles.cell, field === 'link' && styles.link, row === total && styles.total]}
        >
          {row[field]}
        </Text>
      ))}
    </View>
  );
  // The label column leaves out the total, whose label is found in the spoken text alone.
  return (
    <View accessibilityLabel={joinList(...lines)} style={styles.table}>
      <View style={styles.labels}>
        {rows.map(({ label }) => (
          <Text key={label} numberOfLines={1} style={styles.cell}>
            {label}
          </Text>
        ))}
      </View>
      {fields.map(column)}
    </View>
  );
};
