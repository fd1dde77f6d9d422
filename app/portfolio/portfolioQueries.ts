/*
 * Describes the portfolio data that come over GraphQL and builds the three query texts that ask
 * for them: the totals, the retail accounts, or both in one request. The texts are put together
 * from shared fragments, so the combined query asks for the same fields as the separate ones.
 * TypeScript does not compare these strings with the interfaces, so a field has to be changed in
 * both places.
 */
import type { JsonMoney, JsonNumber } from '../core/values/money';

export interface YearBreakdown {
  readonly year: number;
  readonly value: JsonMoney;
  readonly quantity?: JsonNumber;
  readonly funds?: readonly {
    readonly fundId: string;
    readonly quantity: JsonNumber;
    readonly value: JsonMoney;
    readonly isCash: boolean;
  }[];
}

/** What the whole portfolio is worth, by what can be done with it. */
export interface PortfolioTotals {
  readonly portfolioType?: string;
  readonly availableValue?: JsonMoney;
  readonly unavailableValue?: JsonMoney;
  readonly inProgressValue?: JsonMoney;
  readonly totalValue?: JsonMoney;
  /** The value at the end of each year, when asked for as cumulative. */
  readonly unavailable?: { readonly years?: readonly YearBreakdown[] };
}

/** An account at the Zalbrook firm. */
export interface RetailAccount {
  /** "ZBPW", "ZBWC", "VENTREL" or another kind. */
  readonly holdingsType: string;
  readonly accountNumber: string;
  readonly accountType?: string;
  readonly category?: string;
  readonly accountState: 'OPENED' | 'PENDING' | 'FLAGGED';
  readonly relayState?: string;
  /**
   * May be absent or null as well as empty, so a reader has to allow for all three.
   */
  readonly shareHoldings?:
    | readonly {
        readonly symbol?: string;
        readonly quantity?: JsonNumber;
        readonly exchange?: string;
        readonly marketValue?: JsonMoney;
      }[]
    | null;
  readonly totalMarketValue: JsonMoney;
}

/**
 * The years take `$cumulative`, a variable that a fragment cannot declare itself. A query that
 * includes this text must therefore declare it, or the service has to reject the query as invalid.
 */
const totalsFragments = `
  fragment totalsQuery on Portfolio {
    portfolioType
    availableValue { ...money }
    unavailableValue { ...money }
    inProgressValue { ...money }
    totalValue { ...money }
    unavailable {
      years(options: { cumulative: $cumulative }) { ...yearlyBreakdown }
    }
  }
  fragment yearlyFundBreakdown on FundBreakdown {
    fundId
    quantity
    value { ...money }
    isCash
  }
  fragment yearlyBreakdown on YearBreakdown {
    year
    value { ...money }
    funds { ...yearlyFundBreakdown }
    quantity
  }
  fragment money on JsonMoney {
    amount
    currency
  }
`;

/**
 * Spells out amount and currency instead of spreading `money`, which is defined among the totals
 * fragments. That lets this fragment stand in a query without the totals, and the combined query
 * does not end up with two definitions of `money`.
 */
const retailAccountsFragment = `
  fragment retailAccountsSubQuery on Portfolio {
    retailAccounts {
      holdingsType
      accountNumber
      accountType
      category
      accountState
      relayState
      shareHoldings {
        symbol
        quantity
        exchange
        marketValue { amount currency }
      }
      totalMarketValue { amount currency }
    }
  }
`;

export const getTotalsQuery = () => `
  query ($cumulative: Boolean) {
    portfolio { ...totalsQuery }
  }
  ${totalsFragments}
`;

/**
 * Leaves the totals fragments out, because GraphQL does not allow a fragment that is defined and
 * not used.
 */
export const getRetailAccountsQuery = () => `
  query {
    portfolio { ...retailAccountsSubQuery }
  }
  ${retailAccountsFragment}
`;

export const getTotalsAndRetailAccountsQuery = () => `
  query ($cumulative: Boolean) {
    portfolio { ...totalsQuery ...retailAccountsSubQuery }
  }
  ${totalsFragments}
  ${retailAccountsFragment}
`;
