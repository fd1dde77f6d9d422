/*
 * Shows one line with the price of a fund and, unless it is private stock, the signed change in
 * the colour of its direction. The quote comes from useShortQuote; dots stand in for the price as
 * long as there is none, be it that the answer is pending or that the request failed. The change
 * is shown only beside a price.
 */
import { StyleSheet, Text, View } from 'react-native';

import { asLabel } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonMoneyAsPerShareAmount } from '../../core/values/formatNumbers';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { Colors } from '../../ui/theme/colors';
import { PRICE_MOVE_COLORS, priceMoveOf } from '../../ui/theme/priceMove';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import { signedChange } from './quoteRows';
import { useShortQuote } from './useShortQuote';

const styles = StyleSheet.create({
  row: { backgroundColor: Colors.outsideBackground, paddingHorizontal: 16, paddingVertical: 8 },
  text: { ...ovTypography('Small'), color: Colors.bodyText },
});

/** The price of a fund above the field for a quantity of it. */
export const TxPriceHeader = ({ simpleFundInfo }: { readonly simpleFundInfo: SimpleFundInfo }) => {
  // Stands before the return for cash because hooks must run in the same order at each render; for
  // cash it asks nothing.
  const { answer } = useShortQuote(simpleFundInfo);
  // Else a line that is too short for both would end within a number.
  const isEnlarged = useHasEnlargedTexts();
  if (simpleFundInfo.cash) {
    return null;
  }
  const { last, change } = answer ?? {};
  // Goes by the fund and not by the fmv of the quote, so the label is known before an answer is
  // there.
  const label = simpleFundInfo.privateStock ? strings.quote_fmv : strings.quote_lastTrade;
  return (
    <View style={styles.row}>
      <Text style={styles.text} testID={tID('lastTradeLabel')}>
        {asLabel(label) + (last ? formatJsonMoneyAsPerShareAmount(last) : '...')}
        {last && change && !simpleFundInfo.privateStock && (
          <>
            {isEnlarged ? ' (' : '\u00a0('}
            <Text style={{ color: PRICE_MOVE_COLORS[priceMoveOf(change.amount)] }}>
              {signedChange(change)}
            </Text>
            )
          </>
        )}
      </Text>
    </View>
  );
};
