/*
 * Draws a price with its change beside it: an arrow, the amount and the percentage. The percentage
 * is turned into a move, which picks the arrow and the colour, while quoteChangeTexts supplies the
 * finished texts with their signs.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import arrowIcon from '../../images/icon/arrow-up.png';
import { PRICE_MOVE_COLORS, priceMoveOf } from '../../ui/theme/priceMove';
import { ovFontStyle } from '../../ui/theme/typography';
import { MoneyHeader } from '../MoneyHeader';
import type { PublicQuote } from './quotesSlice';
import { QUOTE_SIZES, quoteChangeTexts } from './quoteTexts';

/**
 * The wrap lets the change drop below a wide price. increaseHeightBasedOnCurrencyAndAmount
 * foresees that case to make the pager higher, so a change to the font sizes or gaps here must be
 * matched there. One picture of an upward arrow serves both directions: the style for a loss turns
 * it by 180 degrees.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    columnGap: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  change: { alignItems: 'center', columnGap: 8, flexDirection: 'row' },
  upArrow: { tintColor: PRICE_MOVE_COLORS.up },
  downArrow: { tintColor: PRICE_MOVE_COLORS.down, transform: [{ rotate: '180deg' }] },
  changeText: { ...ovFontStyle('bold'), fontSize: QUOTE_SIZES.change },
});

/**
 * The fund name and the delay are left out, as Quote shows them itself.
 */
type QuoteContentProps = Pick<
  PublicQuote,
  'quoteMoney' | 'quoteChangeMoney' | 'quoteChangePercentage'
>;

export const QuoteContent = ({
  quoteMoney,
  quoteChangeMoney,
  quoteChangePercentage,
}: QuoteContentProps) => {
  // The percentage alone decides: a change of less than a cent counts too.
  const move = priceMoveOf(quoteChangePercentage);
  const changeText = [styles.changeText, { color: PRICE_MOVE_COLORS[move] }];
  const change = quoteChangeTexts(quoteChangeMoney, quoteChangePercentage);

  // A move that is neither up nor down gets no arrow, only the two texts.
  return (
    <View style={styles.row}>
      <MoneyHeader
        fontSizeCurrency={QUOTE_SIZES.currency}
        fontSizeHeader={QUOTE_SIZES.price}
        testID="quoteContainerMoneyHeader"
        value={quoteMoney}
      />
      <View style={styles.change}>
        {move === 'up' && <Image source={arrowIcon} style={styles.upArrow} testID="quoteUpArrow" />}
        {move === 'down' && (
          <Image source={arrowIcon} style={styles.downArrow} testID="quoteDownArrow" />
        )}
        <View>
          <Text style={changeText} testID="quoteChangeMoney">
            {change.money}
          </Text>
          <Text style={changeText} testID="quoteChangePercentage">
            {change.percentage}
          </Text>
        </View>
      </View>
    </View>
  );
};
