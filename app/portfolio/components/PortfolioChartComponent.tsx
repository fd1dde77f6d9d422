import { StyleSheet, Text, View } from 'react-native';

import { Card } from '../../ui/components/Card';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovTypography } from '../../ui/theme/typography';
import {
  calculateTotalValue,
  largishSegments,
  type PortfolioChartSegment,
  type PortfolioChartTitle,
} from './chartBar';

const BAR_END = 6;

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.outsideBackground, paddingBottom: 16 },
  box: { padding: 16 },
  caption: {
    color: Colors.headingText,
    fontFamily: FontMetrics.normalFont,
    fontSize: FontMetrics.mediumFontSize,
    textAlign: 'center',
  },
  hero: { ...ovTypography('H5'), textAlign: 'center' },
  bar: { flexDirection: 'row', height: 12, marginTop: 16 },
  leftEnd: { borderBottomLeftRadius: BAR_END, borderTopLeftRadius: BAR_END },
  rightEnd: { borderBottomRightRadius: BAR_END, borderTopRightRadius: BAR_END },
  legend: { alignSelf: 'center', marginTop: 12 },
  legendLine: { alignItems: 'center', flexDirection: 'row' },
  dot: { borderRadius: 5, height: 10, marginRight: 8, width: 10 },
  label: { ...ovTypography('Small'), flexGrow: 1, flexShrink: 1, marginRight: 5 },
  value: { ...ovTypography('Small'), textAlign: 'right' },
});

type PortfolioChartComponentProps = {
  readonly title: PortfolioChartTitle;
  readonly segments: readonly PortfolioChartSegment[];
};

/** A bar in parts, with what they add up to above and what they are below. */
export const PortfolioChartComponent = ({ title, segments }: PortfolioChartComponentProps) => {
  const total = calculateTotalValue(segments);
  const barSegments = largishSegments(segments);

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
            <Text style={styles.hero} testID={tID('portfolioChartTitle')}>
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
                <View key={label} style={styles.legendLine}>
                  <View style={[styles.dot, { backgroundColor: color }]} />
                  <Text
                    numberOfLines={1}
                    style={styles.label}
                    testID={tID(`portfolioChartLegendLabel-${index}`)}
                  >
                    {label}
                  </Text>
                  <Text
                    numberOfLines={1}
                    style={styles.value}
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
