/*
 * Fetches the portfolio model and the portfolio totals. The model is a GraphQL query of its own,
 * while the totals go through the shared request for portfolio parts and are checked before they
 * are returned.
 */
import { requestGraphQLQuery, requireGraphQLData } from '../../core/net/graphql';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { PortfolioTotals } from '../../portfolio/portfolioQueries';
import type { DisplayCurrency } from '../../portfolio/portfolioRecords';
import { requestPortfolioParts } from '../../portfolio/portfolioTotalsApi';

/** What one type of holding brings, month by month; money as text: "1234.56 USD". */
export interface PortfolioModelEntry {
  readonly typeName?: string | null;
  readonly modellingCategory?: 'AWARD' | 'SAVINGS_PLAN' | 'SECURITY' | null;
  readonly availableValue?: string | null;
  /**
   * The list and each field in it may be missing or null, so a reader must test every value before
   * using it.
   */
  readonly futureData?:
    | readonly {
        readonly year?: number | null;
        readonly monthIndex?: number | null;
        readonly value?: string | null;
      }[]
    | null;
}

export interface PortfolioModel {
  readonly portfolioData?: readonly PortfolioModelEntry[] | null;
}

const portfolioModellingQuery = `
  query ($displayCurrency: String) {
    portfolioModelling {
      portfolioData(displayCurrency: $displayCurrency) {
        availableValue
        fundId
        futureData { year monthIndex quantity value }
        modellingCategory
        typeName
        totalCashValue
      }
    }
  }
`;

/**
 * The currency travels as a query variable, and the caller receives the content of
 * portfolioModelling without the envelope around it.
 */
export const requestPortfolioModel = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
  displayCurrency: DisplayCurrency,
): Promise<PortfolioModel> => {
  const answer = await requestGraphQLQuery<{ readonly portfolioModelling: PortfolioModel }>(
    launchData,
    employeePK,
    portfolioModellingQuery,
    { displayCurrency },
  );
  return requireGraphQLData(answer).portfolioModelling;
};

/** Totals without a total value are none. */
export const requestPortfolioTotals = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
): Promise<PortfolioTotals> => {
  // Asks for the totals alone and leaves out the retail accounts.
  const parts = { totals: true, retailAccounts: false };
  const totals = await requestPortfolioParts(launchData, employeePK, parts);
  // A missing or empty amount rejects the promise, so the caller sees a failed request instead of
  // a total of nothing. The text "0" is not empty and passes.
  if (!totals.totalValue?.amount) {
    throw new Error('The answer holds no total value');
  }
  return totals;
};
