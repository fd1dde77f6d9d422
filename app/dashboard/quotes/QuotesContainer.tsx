import { View } from 'react-native';

import { Card } from '../../ui/rows/Card';
import { CardTitle } from '../../ui/rows/CardTitle';
import { PagerView } from '../../ui/choices/PagerView';
import { CommonStyles } from '../../ui/theme/styles';
import { FMVQuote } from './FMVQuote';
import { Quote } from './Quote';
import type { Quotes } from './quotesSlice';
import { increaseHeightBasedOnCurrencyAndAmount, quotesHeader } from './quoteTexts';

/** The prices of what the participant holds, a page each. */
export const QuotesContainer = ({ quotes }: { readonly quotes: Quotes }) => (
  <Card>
    <View style={CommonStyles.dashboardCardTitleContainer}>
      <CardTitle testID="quote" text={quotesHeader(quotes)} />
    </View>
    <PagerView
      contentHeight={increaseHeightBasedOnCurrencyAndAmount(quotes) ? 140 : 100}
      pageNames={[...quotes.publicQuotes, ...quotes.fmvQuotes].map(({ fundName }) => fundName)}
      parentKey="quotes_pager"
    >
      {quotes.publicQuotes.map((quote, index) => (
        <Quote key={`${quote.fundName}${index}`} {...quote} />
      ))}
      {quotes.fmvQuotes.map((quote, index) => (
        <FMVQuote key={`${quote.fundName}${index}`} {...quote} />
      ))}
    </PagerView>
  </Card>
);
