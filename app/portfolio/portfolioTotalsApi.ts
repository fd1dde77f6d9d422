/*
 * Fetches the wanted parts of the portfolio with a single GraphQL query and returns the portfolio
 * object itself. Anything less than a portfolio is thrown as an error, which the loading thunk
 * turns into failed slices.
 */
import { requestGraphQLQuery, requireGraphQLData } from '../core/net/graphql';
import type { OvPtpLaunchData } from '../core/session/launchData';
import { isObjectPresent } from '../core/values/valueTests';
import {
  getRetailAccountsQuery,
  getTotalsAndRetailAccountsQuery,
  getTotalsQuery,
  type PortfolioTotals,
  type RetailAccount,
} from './portfolioQueries';

/** What a load is to bring of the portfolio. */
export interface PortfolioParts {
  readonly totals: boolean;
  readonly retailAccounts: boolean;
}

type PortfolioAnswer = PortfolioTotals & {
  readonly retailAccounts?: readonly RetailAccount[] | null;
};

const queryFor = ({ totals, retailAccounts }: PortfolioParts): string => {
  // With neither part wanted this would still ask for the totals; `loadPortfolioParts` returns
  // before it gets here in that case.
  if (!retailAccounts) {
    return getTotalsQuery();
  }
  return totals ? getTotalsAndRetailAccountsQuery() : getRetailAccountsQuery();
};

/** Fails when the answer holds no portfolio. */
export const requestPortfolioParts = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
  parts: PortfolioParts,
): Promise<PortfolioAnswer> => {
  // `cumulative` makes the value of each year the amount at its end, not what that year adds.
  const answer = await requestGraphQLQuery<{ readonly portfolio?: PortfolioAnswer | null }>(
    launchData,
    employeePK,
    queryFor(parts),
    { cumulative: true },
  );
  const { portfolio } = requireGraphQLData(answer);
  if (!isObjectPresent(portfolio)) {
    throw new Error('The answer holds no portfolio');
  }
  return portfolio;
};
