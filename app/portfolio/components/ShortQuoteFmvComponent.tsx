import { StyleSheet, Text, View } from 'react-native';

import { asLabel } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatJsonMoneyAsPerShareAmount } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { Colors } from '../../ui/theme/colors';
import { ovText } from '../../ui/theme/typography';
import { bandStyle } from './bandStyle';
import type { ShortQuote } from '../portfolioRecords';
import { nameOnQuote } from './shortQuotes';
import { quoteStyles } from './quoteStyles';

const styles = StyleSheet.create({
  date: {
    ...ovText(11, Colors.paragraphSubTextColour),
    marginTop: 2,
    textAlign: 'right',
  },
});

type ShortQuoteFmvComponentProps = {
  readonly shortQuoteApiVal: ShortQuote;
  readonly simpleFundInfo: SimpleFundInfo;
};

/** What the company says a share is worth. */
export const ShortQuoteFmvComponent = ({
  shortQuoteApiVal: { last, fmvLastUpdateDate },
  simpleFundInfo,
}: ShortQuoteFmvComponentProps) => (
  <View style={bandStyle}>
    <View style={quoteStyles.line}>
      <Text style={quoteStyles.name}>{nameOnQuote(simpleFundInfo)}</Text>
      {last && (
        <Text style={quoteStyles.price}>
          {asLabel(strings.quote_fmv) + formatJsonMoneyAsPerShareAmount(last)}
        </Text>
      )}
    </View>
    {fmvLastUpdateDate ? (
      <Text style={styles.date}>
        {formatString(strings.quote_fmvUpdateMessage, formatJsonLocalDate(fmvLastUpdateDate))}
      </Text>
    ) : null}
  </View>
);
