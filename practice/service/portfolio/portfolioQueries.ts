/*
 * Answers the GraphQL queries on the portfolio, its modelling, a single retail account and a
 * plan's offering. The schema text and the root functions belong together, because GraphQL fills
 * each field from the property of the same name in the returned record. Every root function starts
 * from the account in the context, and the portfolio and modelling answers both sum the parts from
 * partsInView. Fields that take arguments are returned as functions, which GraphQL calls with
 * those arguments when the field is selected.
 */
import { homeCurrency, shownCurrency } from '../accountCurrency';
import { EVENT_FIELDS, eventRecord } from './eventQueries';
import { fundPKOf } from '../funds';
import type { QueryFeature } from '../graphql';
import { contributionHappenings, newestFirst } from './happenings';
import { jsonMoney } from '../money';
import { portfolioModel, unavailableYears } from './portfolioByYear';
import { inState, worthOf } from './portfolioParts';
import type { Part } from './portfolioParts';
import { areValuationsVisible } from './portfolioSummary';
import { partsInView, retailAccountsWithShares } from './retailAccounts';

export const portfolioQueries: QueryFeature = {
  types: `
    type JsonMoney { amount: String, currency: String }
    type FundBreakdown { fundId: ID, quantity: String, value: JsonMoney, isCash: Boolean }
    type YearBreakdown { year: Int, value: JsonMoney, funds: [FundBreakdown!], quantity: String }
    input YearOptions { cumulative: Boolean }
    type Unavailable { years(options: YearOptions): [YearBreakdown!] }
    type ShareHolding { symbol: String, quantity: String, exchange: String, marketValue: JsonMoney }
    type RetailAccount {
      holdingsType: String
      accountNumber: String
      accountType: String
      category: String
      accountState: String
      relayState: String
      shareHoldings: [ShareHolding!]
      totalMarketValue: JsonMoney
      pastEvents(options: EventOptions): [PortfolioEvent!]!
    }
    type Portfolio {
      portfolioType: String
      availableValue: JsonMoney
      unavailableValue: JsonMoney
      inProgressValue: JsonMoney
      totalValue: JsonMoney
      unavailable: Unavailable
      retailAccounts: [RetailAccount!]
    }
    type FutureData { year: Int, monthIndex: Int, quantity: String, value: String }
    type PortfolioData {
      typeName: String
      modellingCategory: String
      fundId: ID
      availableValue: String
      totalCashValue: String
      futureData: [FutureData!]
    }
    type PortfolioModelling { portfolioData(displayCurrency: String): [PortfolioData!] }
    type CashContributionPortfolioEvent implements PortfolioEvent {
      ${EVENT_FIELDS}
      fundId: ID
      planId: ID
      offeringSubscriptionId: ID
    }
    type Offering { pastEvents(options: EventOptions): [PortfolioEvent!]! }
    extend type Query {
      portfolio: Portfolio
      portfolioModelling: PortfolioModelling
      retailAccount(zbBrokerageAccountNumber: String!): RetailAccount
      offering(savingsPlanId: ID, id: ID): Offering
    }
  `,
  root: {
    portfolio: (_, { account }) => {
      const { holdings } = account;
      const currency = shownCurrency(account);
      const parts = partsInView(account);
      const isVisible = areValuationsVisible(holdings);
      // Hidden valuations keep the record and its currency but have a null amount, so a client can
      // tell them from zero.
      const value = (some: readonly Part[]) =>
        isVisible ? jsonMoney(worthOf(some, currency)) : { amount: null, currency };
      // In progress stands apart here, whereas the chunks count it as future or available. With
      // 100 available, 50 future, 20 potential and 10 in progress, unavailable is 70 and the total
      // 180.
      return {
        portfolioType: holdings.summaryType,
        availableValue: value(inState(parts, 'AVAILABLE')),
        unavailableValue: value(inState(parts, 'FUTURE', 'POTENTIAL')),
        inProgressValue: value(inState(parts, 'IN_PROGRESS')),
        totalValue: value(parts),
        unavailable: {
          // Without options the years are told one by one, not cumulatively. When valuations are
          // hidden the whole list is empty, quantities included.
          years: ({ options }: { readonly options?: { readonly cumulative?: boolean } }) =>
            isVisible ? unavailableYears(parts, currency, options?.cumulative ?? false) : [],
        },
        retailAccounts: retailAccountsWithShares(account),
      };
    },
    // Without a displayCurrency this falls back to the home currency, not to the shown currency
    // that the portfolio query uses, so the two can differ in currency for the same person.
    portfolioModelling: (_, { account }) => ({
      portfolioData: ({ displayCurrency }: { readonly displayCurrency?: string }) =>
        portfolioModel(partsInView(account), displayCurrency ?? homeCurrency(account)),
    }),
    // An unknown number finds nothing, which GraphQL tells as null without an error.
    retailAccount: ({ zbBrokerageAccountNumber }, { account }) =>
      retailAccountsWithShares(account).find(
        ({ accountNumber }) => accountNumber === zbBrokerageAccountNumber,
      ),
    // ID arguments arrive as text, so the stored numbers are turned into text before comparing:
    // 501 matches "501". A query without an id looks for the enrollment that has no offering, as
    // both sides then become null.
    offering: ({ savingsPlanId, id }, { account }) => {
      const plan = account.holdings.plans.find(one => String(one.savingsPlanId) === savingsPlanId);
      const enrollment = plan?.enrollments.find(
        ({ offering }) => (offering ? String(offering.subscriptionId) : null) === (id ?? null),
      );
      // A plan without a matching enrollment is treated like an unknown plan: the answer is null,
      // not an empty list of events.
      if (!plan || !enrollment) {
        return null;
      }
      // The events are declared as an interface, so __typename tells GraphQL which type to use and
      // makes the contribution fields selectable. It follows the spread so that it prevails over a
      // value from eventRecord. The plan's first fund stands for all its contributions, and both
      // ids repeat the arguments.
      return {
        pastEvents: newestFirst(contributionHappenings(plan, enrollment)).map(happening => ({
          ...eventRecord(happening, account.dialect),
          __typename: 'CashContributionPortfolioEvent',
          fundId: plan.funds[0] && fundPKOf(plan.funds[0].fund),
          planId: savingsPlanId,
          offeringSubscriptionId: id,
        })),
      };
    },
  },
};
