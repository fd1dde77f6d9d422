/*
 * Draws a card with a title, a bar divided into coloured parts and a legend. The bar shows what
 * largishSegments returns, while the legend goes through the full list, so a segment can have a
 * legend line without a part in the bar. The total is taken over all segments; it scales the bar
 * and decides whether there is a legend.
 */
import { StyleSheet, Text, View, type TextStyle } from 'react-native';

import { Card } from '../../ui/rows/Card';
import { amountWidth, roomInCard, scaleToFit } from '../../ui/theme/amountWidth';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovText, ovTypography } from '../../ui/theme/typography';
import {
  calculateTotalValue,
  largishSegments,
  type PortfolioChartSegment,
  type PortfolioChartTitle,
} from './chartBar';
import { sideBySide } from '../../ui/theme/sideBySide';

/**
 * Half the bar's height of 12, which makes its ends semicircles.
 */
const BAR_END = 6;

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.outsideBackground, paddingBottom: 16 },
  box: { padding: 16 },
  caption: {
    ...ovText(FontMetrics.mediumFontSize, Colors.headingText),
    textAlign: 'center',
  },
  hero: { ...ovTypography('H5'), textAlign: 'center' },
  bar: { flexDirection: 'row', height: 12, marginTop: 16 },
  leftEnd: { borderBottomLeftRadius: BAR_END, borderTopLeftRadius: BAR_END },
  rightEnd: { borderBottomRightRadius: BAR_END, borderTopRightRadius: BAR_END },
  legend: { alignSelf: 'center', marginTop: 12, maxWidth: '100%' },
  legendLine: { alignItems: 'center', columnGap: 5 },
  dot: { borderRadius: 5, height: 10, marginRight: 3, width: 10 },
  legendText: ovTypography('Small'),
});

/** Smaller when there are too many figures for the card. */
const heroSize = (amount: string): TextStyle => {
  // The width that the amount needs at full size is compared with the room in the card, and the
  // resulting factor shrinks the font. A factor of 0.75, for instance, would turn a size of 32
  // into 24.
  const { heroFontSize } = FontMetrics;
  return {
    fontSize: heroFontSize * scaleToFit(amountWidth(amount, heroFontSize), roomInCard()),
  };
};

type PortfolioChartComponentProps = {
  readonly title: PortfolioChartTitle;
  /**
   * The label is the React key in both the bar and the legend, so each must be unique.
   */
  readonly segments: readonly PortfolioChartSegment[];
};

/** A bar in parts, with what they add up to above and what they are below. */
export const PortfolioChartComponent = ({ title, segments }: PortfolioChartComponentProps) => {
  // Taken from all segments, not just those in the bar. With a total of 100 and parts of 60 and 30
  // drawn, the flex values are 60 and 30, and the two share the whole bar as 2 to 1. As fractions,
  // 0.6 and 0.3 would fill just nine tenths of it.
  const total = calculateTotalValue(segments);
  // The rounded ends go by position in this list and not in segments, so they fall on the parts
  // really drawn first and last. A single part gets both.
  const barSegments = largishSegments(segments);

  // The title parts use a ternary rather than &&, since an empty string would otherwise become a
  // direct child of the View, and React Native wants strings inside Text. The conditions for the
  // bar and the legend are comparisons, which yield false and so draw nothing.
  return (
    <View style={styles.page} testID={tID('portfolioChart')}>
      <Card>
        <View style={styles.box}>
          {title.prepend ? (
            <Text style={styles.caption} testID={tID('portfolioChartTitlePrepend')}>
              {title.prepend}
            </Text>
          ) : null}
          {title.text ? (
            <Text style={[styles.hero, heroSize(title.text)]} testID={tID('portfolioChartTitle')}>
              {title.text}
            </Text>
          ) : null}
          {title.append ? (
            <Text style={styles.caption} testID={tID('portfolioChartTitleAppend')}>
              {title.append}
            </Text>
          ) : null}
          {barSegments.length > 0 && (
            <View style={styles.bar}>
              {barSegments.map(({ label, value, color }, index) => (
                <View
                  key={label}
                  style={[
                    // In percent: shares that add up to less than 1 would leave the bar's end empty.
                    { backgroundColor: color, flex: (100 * value) / total },
                    index === 0 && styles.leftEnd,
                    index === barSegments.length - 1 && styles.rightEnd,
                  ]}
                  testID={tID(`portfolioChartSegment-${index}`)}
                />
              ))}
            </View>
          )}
          {total !== 0 && (
            <View style={styles.legend}>
              {segments.map(({ label, formattedValue, color }, index) => (
                <View key={label} style={[sideBySide.line, styles.legendLine]}>
                  <View style={[styles.dot, { backgroundColor: color }]} />
                  <Text
                    numberOfLines={1}
                    style={[styles.legendText, sideBySide.left]}
                    testID={tID(`portfolioChartLegendLabel-${index}`)}
                  >
                    {label}
                  </Text>
                  <Text
                    numberOfLines={1}
                    style={[styles.legendText, sideBySide.right]}
                    testID={tID(`portfolioChartLegendValue-${index}`)}
                  >
                    {formattedValue}
                  </Text>
                </View>
              ))}
            </View>
          )}
        </View>
      </Card>
    </View>
  );
};
