import { strings } from '../../core/i18n/strings';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { DrawingGuard, guardedPart } from '../../ui/pages/DrawingGuard';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import type { ShortQuote } from '../portfolioRecords';
import { ShortQuoteFmvComponent } from './ShortQuoteFmvComponent';
import { ShortQuoteNonFmvComponent } from './ShortQuoteNonFmvComponent';
import { quoteDelayNote, quotesWithFunds } from './shortQuotes';

type ShortQuotesComponentProps = {
  readonly shortQuotes: readonly ShortQuote[] | undefined;
  readonly simpleFundInfos: readonly SimpleFundInfo[] | undefined;
};

/** The prices behind the values. A quote whose fund is not listed is left out. */
export const ShortQuotesComponent = guardedPart(
  ({ shortQuotes = [], simpleFundInfos }: ShortQuotesComponentProps) => {
    const quotes = quotesWithFunds(shortQuotes, simpleFundInfos);
    const fairMarketValues = quotes.filter(({ quote }) => quote.fmv);
    const marketQuotes = quotes.filter(({ quote }) => !quote.fmv);

    return (
      <>
        {fairMarketValues.length > 0 && (
          <OvKeyValueHeaderRow headerText={strings.quote_fmvsHeader} />
        )}
        {fairMarketValues.map(({ quote, fund }) => (
          <DrawingGuard key={quote.fundPK} subject={quote}>
            <ShortQuoteFmvComponent shortQuoteApiVal={quote} simpleFundInfo={fund} />
          </DrawingGuard>
        ))}
        {marketQuotes.length > 0 && (
          <OvKeyValueHeaderRow
            headerSmallSuffixText={quoteDelayNote(marketQuotes)}
            headerText={strings.quote_quotesHeader}
          />
        )}
        {marketQuotes.map(({ quote, fund }) => (
          <DrawingGuard key={quote.fundPK} subject={quote}>
            <ShortQuoteNonFmvComponent shortQuoteApiVal={quote} simpleFundInfo={fund} />
          </DrawingGuard>
        ))}
      </>
    );
  },
);
