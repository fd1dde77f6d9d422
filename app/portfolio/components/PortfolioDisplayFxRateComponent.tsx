/*
 * Lists exchange rates, one unit of the source currency to its worth in the destination currency,
 * under a heading and above a disclaimer. The longest source text sets the width of the left
 * column in every line, which puts the equals signs below each other.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import { toJsonMoney } from '../../core/values/money';
import { guardedPart } from '../../ui/pages/DrawingGuard';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { Colors } from '../../ui/theme/colors';
import { ovText, ovTypography } from '../../ui/theme/typography';
import { bandStyle } from './bandStyle';
import type { DisplayFxRate } from '../portfolioRecords';

/**
 * The styles columnWidth and source work as a pair. A text with zero opacity still takes up room
 * and so sets the column's width; the visible source lies over it, absolutely placed at the right
 * edge, and adds no width of its own.
 */
const styles = StyleSheet.create({
  rate: { flexDirection: 'row' },
  text: { ...ovTypography('Small'), color: Colors.bodyText },
  columnWidth: { opacity: 0 },
  source: { position: 'absolute', right: 0 },
  disclaimer: {
    ...ovText(11, Colors.paragraphSubTextColour),
    marginTop: 8,
  },
});

type PortfolioDisplayFxRateComponentProps = {
  readonly displayFxRates: readonly DisplayFxRate[] | undefined;
};

/** The exchange rates by which values were converted, their equals signs one below the other. */
export const PortfolioDisplayFxRateComponent = guardedPart(
  ({ displayFxRates = [] }: PortfolioDisplayFxRateComponentProps) => {
    // An undefined list has become an empty one by default, so both cases drop the heading and the
    // disclaimer too.
    if (displayFxRates.length === 0) {
      return null;
    }
    const rates = displayFxRates.map(({ sourceCurrency, destinationCurrency, factor }) => ({
      source: formatJsonMoney(toJsonMoney('1.0', sourceCurrency)),
      destination: formatJsonMoney(toJsonMoney(factor, destinationCurrency), 6),
    }));
    // Length is counted in characters. Among equally long texts the last one wins: of lengths 5, 7
    // and 7 it is the third.
    const widestSource = rates.reduce(
      (widest, { source }) => (source.length >= widest.length ? source : widest),
      '',
    );

    // Each line is a single accessible element with its own label, so a screen reader reads the
    // rate once and not the invisible column text as well. Source and destination together form
    // the key, so a pair of texts should occur once.
    return (
      <>
        <OvKeyValueHeaderRow headerText={strings.displayFxRate_header} />
        <View style={bandStyle}>
          {rates.map(({ source, destination }) => (
            <View
              accessibilityLabel={`${source} = ${destination}`}
              accessible
              key={source + destination}
              style={styles.rate}
            >
              <View>
                <Text style={[styles.text, styles.columnWidth]}>{widestSource}</Text>
                <Text style={[styles.text, styles.source]}>{source}</Text>
              </View>
              <Text style={styles.text}>
                {'  =  '}
                {destination}
              </Text>
            </View>
          ))}
          <Text style={styles.disclaimer}>{strings.displayFxRate_disclaimer}</Text>
        </View>
      </>
    );
  },
);
