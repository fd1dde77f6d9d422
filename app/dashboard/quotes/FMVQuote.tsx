/*
 * Draws one page for a share value set by the company: the fund name, the price and the date of
 * its last update. It takes the fields of an FmvQuote as props and passes extra digits to
 * MoneyHeader, which the page of an exchange price does not. An empty date leaves the text element
 * in place but blank, so formatJsonLocalDate never gets an empty string.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { EXTRA_DIGITS_OF_PRICE } from '../../core/values/currencies';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatString } from '../../core/values/formatString';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';
import { MoneyHeader } from '../MoneyHeader';
import type { FmvQuote } from './quotesSlice';
import { QUOTE_SIZES } from './quoteTexts';
import { QuoteTitle } from './QuoteTitle';

/**
 * The padding of the page equals that in Quote, since both kinds stand side by side in one pager.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 8 },
  content: { alignItems: 'center' },
  lastUpdated: { ...ovFontStyle('normal'), color: Colors.bodyText, fontSize: 12 },
});

/** What a company without a public market says that its share is worth. */
export const FMVQuote = ({ fundName, quoteMoney, lastUpdatedDate }: FmvQuote) => (
  <View style={styles.page}>
    <QuoteTitle fundName={fundName} />
    <View style={styles.content}>
      <MoneyHeader
        // A young company's share may be worth less than a cent.
        extraDigits={EXTRA_DIGITS_OF_PRICE}
        fontSizeCurrency={QUOTE_SIZES.currency}
        fontSizeHeader={QUOTE_SIZES.price}
        testID="quoteContainerMoneyHeader"
        value={quoteMoney}
      />
      <Text style={styles.lastUpdated}>
        {lastUpdatedDate
          ? formatString(
              strings.dashboard_quotes_fmv_last_updated,
              formatJsonLocalDate(lastUpdatedDate),
            )
          : ''}
      </Text>
    </View>
  </View>
);
