/*
 * Shows a stock quote beside its change in money and in percent. The percentage alone decides the
 * state, and the state picks both the arrow and the colour of the two change texts.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import arrowIcon from '../images/icon/arrow-up.png';
import { Colors } from '../ui/theme/colors';
import { ovFontStyle } from '../ui/theme/typography';
import { MoneyHeader } from './MoneyHeader';
import type { PublicQuote } from './quotes';
import { quoteChangeState, quoteChangeTexts } from './quoteTexts';

/**
 * POSITIVE, NEGATIVE and NEUTRAL are looked up by the state's value through styles[state], so
 * these keys must keep the same spelling as the states. The down arrow is the up image turned by
 * 180 degrees.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    columnGap: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  upArrow: { tintColor: Colors.stockPositiveBackground },
  downArrow: { tintColor: Colors.stockNegativeBackground, transform: [{ rotate: '180deg' }] },
  change: { ...ovFontStyle('bold'), fontSize: 14 },
  POSITIVE: { color: Colors.stockPositiveBackground },
  NEGATIVE: { color: Colors.stockNegativeBackground },
  NEUTRAL: { color: Colors.stockNeutralBackground },
});

type QuoteContentProps = Pick<
  PublicQuote,
  'quoteMoney' | 'quoteChangeMoney' | 'quoteChangePercentage'
>;

export const QuoteContent = ({
  quoteMoney,
  quoteChangeMoney,
  quoteChangePercentage,
}: QuoteContentProps) => {
  // Taken from the percentage, not from the money, so arrow and colours can't disagree with each
  // other.
  const state = quoteChangeState(quoteChangePercentage);
  const change = quoteChangeTexts(quoteChangeMoney, quoteChangePercentage);

  // A NEUTRAL state matches neither arrow condition, which leaves just the price and the change
  // texts. The row may wrap, so a long price pushes the change below it instead of out of the
  // card.
  return (
    <View style={styles.row}>
      <MoneyHeader
        fontSizeCurrency={18}
        fontSizeHeader={40}
        testID="quoteContainerMoneyHeader"
        value={quoteMoney}
      />
      {state === 'POSITIVE' && (
        <Image source={arrowIcon} style={styles.upArrow} testID="quoteUpArrow" />
      )}
      {state === 'NEGATIVE' && (
        <Image source={arrowIcon} style={styles.downArrow} testID="quoteDownArrow" />
      )}
      <View>
        <Text style={[styles.change, styles[state]]} testID="quoteChangeMoney">
          {change.money}
        </Text>
        <Text style={[styles.change, styles[state]]} testID="quoteChangePercentage">
          {change.percentage}
        </Text>
      </View>
    </View>
  );
};
