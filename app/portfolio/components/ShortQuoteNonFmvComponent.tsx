import { StyleSheet, Text, View } from 'react-native';

import { formatJsonMoneyAsPerShareAmount } from '../../core/values/formatNumbers';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovText } from '../../ui/theme/typography';
import { bandStyle } from './bandStyle';
import type { ShortQuote } from '../portfolioRecords';
import { nameOnQuote, quoteChange } from './shortQuotes';
import { quoteStyles } from './quoteStyles';

const styles = StyleSheet.create({
  figures: { alignItems: 'center', flexDirection: 'row', marginLeft: 'auto' },
  change: {
    borderRadius: 5,
    marginLeft: 12,
    paddingHorizontal: 6,
    paddingVertical: 3,
    minWidth: 79,
  },
  changeText: {
    ...ovText(FontMetrics.quoteFontSize, 'white'),
    textAlign: 'right',
  },
});

type ShortQuoteNonFmvComponentProps = {
  readonly shortQuoteApiVal: ShortQuote;
  readonly simpleFundInfo: SimpleFundInfo;
};

/** A share's price at the exchange, and how it moved. */
export const ShortQuoteNonFmvComponent = ({
  shortQuoteApiVal: { fundPK, last, percentChange },
  simpleFundInfo,
}: ShortQuoteNonFmvComponentProps) => {
  const change = quoteChange(percentChange);

  return (
    <View style={[bandStyle, quoteStyles.line]}>
      <Text style={quoteStyles.name} testID={tID(`shortQuoteNonFmvSymbol-${fundPK}`)}>
        {nameOnQuote(simpleFundInfo)}
      </Text>
      <View style={styles.figures}>
        <Text style={quoteStyles.price} testID={tID(`shortQuoteNonFmvPrice-${fundPK}`)}>
          {formatJsonMoneyAsPerShareAmount(last)}
        </Text>
        <View style={[styles.change, { backgroundColor: change.color }]}>
          <Text style={styles.changeText} testID={tID(`shortQuoteNonFmvChange-${fundPK}`)}>
            {change.text}
          </Text>
        </View>
      </View>
    </View>
  );
};
