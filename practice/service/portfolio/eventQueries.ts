/*
 * Answers the query for events from the happenings of an account. Those within a window around
 * today are split by state into three lists, sorted, and written out in the dialect of the
 * account. The field list is shared because a GraphQL type has to repeat the fields of the
 * interface it implements.
 */
import { addMonths, today } from '../dates';
import type { QueryFeature } from '../graphql';
import { allHappenings, newestFirst, oldestFirst } from './happenings';
import type { Happening } from './happenings';
import { wordsIn, writeMoney, writeNumber } from '../words';

const MONTHS_BACK = 6;
const MONTHS_AHEAD = 12;

const details = ({ quantity, unit, cash, grant }: Happening, dialect: string): string => {
  // A quantity of zero is still written, because a Big is an object and therefore truthy; only a
  // missing one is skipped.
  const units = quantity && `${writeNumber(dialect, quantity)} ${unit ?? wordsIn(dialect).shares}`;
  // Cash is told only where there is no quantity, as with a contribution, so a sale of shares
  // shows its shares.
  const money = cash && !quantity ? writeMoney(dialect, cash) : undefined;
  return [units, money, grant?.name].filter(Boolean).join(', ');
};

/**
 * The lists are typed as an interface, so the record has to name its concrete type for GraphQL.
 */
export const eventRecord = (happening: Happening, dialect: string) => ({
  __typename: 'HoldingPortfolioEvent',
  title: wordsIn(dialect)[happening.kind],
  subtitle: happening.source,
  description: details(happening, dialect),
  date: happening.date,
  type: happening.kind,
  category: happening.grant ? 'AWARD' : 'SAVINGS_PLAN',
});

export const EVENT_FIELDS = `
  title: String!
  subtitle: String
  description: String
  date: String!
  type: String!
  category: String!
`;

/** Events of all kinds, and the dashboard's three lists of them. */
export const eventQueries: QueryFeature = {
  types: `
    enum SortOrder { ASC DESC }
    input EventOptions { date: String, sortOrder: SortOrder, consolidation: Boolean }
    interface PortfolioEvent { ${EVENT_FIELDS} }
    type HoldingPortfolioEvent implements PortfolioEvent { ${EVENT_FIELDS} }
    type Events {
      inProgressEvents(options: EventOptions): [PortfolioEvent!]!
      upcomingEvents(options: EventOptions): [PortfolioEvent!]!
      pastEvents(options: EventOptions): [PortfolioEvent!]!
    }
    extend type Query { events: Events }
  `,
  root: {
    events: (_, { account }) => {
      // Both ends are included: on 15 June, the window runs from 15 December to 15 June of the
      // next year.
      const happenings = allHappenings(account.holdings).filter(
        ({ date }) =>
          date >= addMonths(today(), -MONTHS_BACK) && date <= addMonths(today(), MONTHS_AHEAD),
      );
      const inState = (state: Happening['state']) =>
        happenings.filter(happening => happening.state === state);
      const records = (some: readonly Happening[]) =>
        some.map(happening => eventRecord(happening, account.dialect));
      // Upcoming events begin with the nearest, the other two lists with the latest.
      return {
        inProgressEvents: records(newestFirst(inState('IN_PROGRESS'))),
        upcomingEvents: records(oldestFirst(inState('UPCOMING'))),
        pastEvents: records(newestFirst(inState('PAST'))),
      };
    },
  },
};
