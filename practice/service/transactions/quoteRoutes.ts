/*
 * Answers two questions about the market: the current quote of one fund and whether the exchange
 * is open. The last price comes from the exchange, and realtimeQuote derives the rest of the quote
 * from it and from the price of the fund.
 */
import { fundWithPK, isOnExchange, priceOf, shortQuote } from '../funds';
import type { FundName } from '../funds';
import { jsonMoney, money } from '../money';
import type { Money } from '../money';
import { json, notFound } from '../routes';
import type { Route } from '../routes';

const realtimeQuote = (fund: FundName, last: Money) => {
  const near = ({ amount, currency }: Money, difference: number) =>
    jsonMoney(money(amount.plus(difference), currency));
  // With a last price of 50.00 the bid is 49.98 and the ask 50.02, while the day's range is set
  // around priceOf(fund). A fund off the exchange gets only the short quote, since spreading false
  // adds nothing.
  return {
    ...shortQuote(fund, last),
    ...(isOnExchange(fund) && {
      quoteDelayMinutes: 0,
      bid: near(last, -0.02),
      ask: near(last, 0.02),
      dayHigh: near(priceOf(fund), 0.65),
      dayLow: near(priceOf(fund), -0.9),
      volume: '1204300',
    }),
  };
};

export const quoteRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/quote/short-quote-realtime/:employeePK/:fundPK',
    answer: ({ world, params }) => {
      const fund = fundWithPK(params.fundPK);
      return fund ? json(realtimeQuote(fund, world.exchange.quote(fund))) : notFound();
    },
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/funds/:fundPK/exchange-opening-info',
    answer: ({ world }) => json({ exchangeOpeningState: world.exchange.state }),
  },
];
