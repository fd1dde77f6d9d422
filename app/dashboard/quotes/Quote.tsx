/*
 * Draws one page for an exchange price: the fund name, the price with its change, and a note on
 * the delay. The name and the delay are used here, and the remaining fields of the quote go on to
 * QuoteContent. A delay of 0 or undefined gives a blank note.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle } from '../../ui/theme/typography';
import { QuoteContent } from './QuoteContent';
import type { PublicQuote } from './quotesSlice';
import { QuoteTitle } from './QuoteTitle';

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 8 },
  delay: { ...ovFontStyle('normal'), color: Colors.bodyText, fontSize: 12, textAlign: 'center' },
});

/** A price of an exchange. */
export const Quote = ({ fundName, quoteDelayMinutes, ...quote }: PublicQuote) => (
  <View style={styles.page}>
    <QuoteTitle fundName={fundName} />
    <QuoteContent {...quote} />
    <Text style={styles.delay} testID="quoteDelayMinutes">
      {quoteDelayMinutes
        ? formatString(strings.dashboard_public_quote_delay_message, `${quoteDelayMinutes}`)
        : ''}
    </Text>
  </View>
);
