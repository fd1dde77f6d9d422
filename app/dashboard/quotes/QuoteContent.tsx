import { Image, StyleSheet, Text, View } from 'react-native';

import arrowIcon from '../../images/icon/arrow-up.png';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';
import { MoneyHeader } from '../MoneyHeader';
import type { PublicQuote } from './quotesSlice';
import { QUOTE_SIZES, quoteChangeState, quoteChangeTexts } from './quoteTexts';

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    columnGap: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  change: { alignItems: 'center', columnGap: 8, flexDirection: 'row' },
  upArrow: { tintColor: Colors.stockPositiveBackground },
  downArrow: { tintColor: Colors.stockNegativeBackground, transform: [{ rotate: '180deg' }] },
  changeText: { ...ovFontStyle('bold'), fontSize: QUOTE_SIZES.change },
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
  const state = quoteChangeState(quoteChangePercentage);
  const change = quoteChangeTexts(quoteChangeMoney, quoteChangePercentage);

  return (
    <View style={styles.row}>
      <MoneyHeader
        fontSizeCurrency={QUOTE_SIZES.currency}
        fontSizeHeader={QUOTE_SIZES.price}
        testID="quoteContainerMoneyHeader"
        value={quoteMoney}
      />
      <View style={styles.change}>
        {state === 'POSITIVE' && (
          <Image source={arrowIcon} style={styles.upArrow} testID="quoteUpArrow" />
        )}
        {state === 'NEGATIVE' && (
          <Image source={arrowIcon} style={styles.downArrow} testID="quoteDownArrow" />
        )}
        <View>
          <Text style={[styles.changeText, styles[state]]} testID="quoteChangeMoney">
            {change.money}
          </Text>
          <Text style={[styles.changeText, styles[state]]} testID="quoteChangePercentage">
            {change.percentage}
          </Text>
        </View>
      </View>
    </View>
  );
};
