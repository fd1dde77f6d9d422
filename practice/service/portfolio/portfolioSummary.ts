/*
 * Builds the answer that describes a whole portfolio from an account's holdings. One list of
 * distinct funds feeds the quotes, the fund details and the exchange rates, while the chunks and
 * the total are worked out from the holdings themselves. The total is in a single currency,
 * whereas chunks can each keep that of their fund.
 */
import { homeCurrency } from '../accountCurrency';
import { exchangeFactor } from '../exchangeRates';
import { fundCurrency, isCashFund, shortQuote, simpleFundInfo } from '../funds';
import type { FundName } from '../funds';
import { awardTypesOf } from './grants';
import type { Holdings } from '../holdings';
import { jsonMoney } from '../money';
import { portfolioChunks } from './portfolioChunks';
import { portfolioParts, worthOf } from './portfolioParts';
import { wordsIn } from '../words';
import type { Account } from '../world';

/**
 * The grant detail route asks this too, so summary and detail agree on whether worth is shown.
 */
export const areValuationsVisible = ({ summaryType }: Holdings): boolean =>
  summaryType !== 'QUANTITY_ONLY';

/**
 * The Set drops repeats and keeps the order of first appearance, so a fund held through both a
 * grant and a plan is listed once, at its place among the grants.
 */
const fundsOf = (holdings: Holdings): readonly FundName[] => [
  ...new Set([
    ...awardTypesOf(holdings).flatMap(({ grants }) => grants.map(({ fund }) => fund)),
    ...holdings.plans.flatMap(({ funds }) => funds.map(({ fund }) => fund)),
    ...holdings.certificates.map(({ fund }) => fund),
  ]),
];

/** Without a currency to convert to, each holding is told in that of its fund. */
export const portfolioSummary = (account: Account, displayCurrency: string | undefined) => {
  const { holdings } = account;
  // A total cannot mix currencies, so it falls back to the home currency even where chunks do not.
  const currency = displayCurrency ?? homeCurrency(account);
  const words = wordsIn(account.dialect);
  // When false, the total and its footnote are undefined, and JSON.stringify leaves both keys out.
  const valuationsVisible = areValuationsVisible(holdings);
  const funds = fundsOf(holdings);
  // Currencies that need a rate: with funds in USD and GBP told in GBP, only USD is left.
  const foreign = new Set(funds.map(fundCurrency).filter(source => source !== currency));
  return {
    ptpSummaryConfigType: holdings.summaryType,
    allChunksTotalValue: valuationsVisible
      ? jsonMoney(worthOf(portfolioParts(holdings), currency))
      : undefined,
    valuationsVisible,
    chunks: portfolioChunks(holdings, fund => ({
      currency: displayCurrency ?? (fund ? fundCurrency(fund) : currency),
      words,
      valuationsVisible,
    })),
    shortQuotes: funds.filter(fund => !isCashFund(fund)).map(fund => shortQuote(fund)),
    simpleFundInfos: funds.map(simpleFundInfo),
    displayFxRates: [...foreign].map(source => ({
      sourceCurrency: source,
      destinationCurrency: currency,
      factor: exchangeFactor(source, currency).toFixed(),
    })),
    valueFootnoteHtml: valuationsVisible ? `<p>${words.valueFootnote}</p>` : undefined,
    awardsFootnoteTemplateHtml: `<p>${words.awardsFootnote}</p>`,
  };
};
