/*
 * Asks for the three lists of timeline events in a single GraphQL query. The upcoming and the past
 * list get the same currentDate, so both are measured against one moment.
 */
import moment from 'moment';

import { requestGraphQLQuery, requireGraphQLData } from '../../core/net/graphql';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { EventRecord } from '../../core/values/timelineEvents';

/**
 * The alias makes the service's description arrive as details, the name used by the event records.
 * The three lists ask for the same fields, which lets them share one record type.
 */
const EVENT_FIELDS = 'title subtitle details: description date';

const eventsQuery = `
  query ($currentDate: String) {
    events {
      inProgressEvents(options: { sortOrder: DESC }) { ${EVENT_FIELDS} }
      upcomingEvents(options: { date: $currentDate, consolidation: true }) { ${EVENT_FIELDS} }
      pastEvents(options: { date: $currentDate, consolidation: true }) { ${EVENT_FIELDS} }
    }
  }
`;

interface TimelineEventsAnswer {
  readonly inProgressEvents: readonly EventRecord[];
  readonly upcomingEvents: readonly EventRecord[];
  readonly pastEvents: readonly EventRecord[];
}

export const requestTimelineEvents = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
): Promise<TimelineEventsAnswer> => {
  const answer = await requestGraphQLQuery<{ readonly events: TimelineEventsAnswer }>(
    launchData,
    employeePK,
    eventsQuery,
    // With the phone's offset, to the second.
    { currentDate: moment().format() },
  );
  return requireGraphQLData(answer).events;
};
