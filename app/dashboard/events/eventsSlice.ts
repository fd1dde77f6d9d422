/*
 * Keeps the timeline events in three lists, in progress, upcoming and past, apart from the request
 * that tells how their load went. Each set action replaces its whole list, and the selectors read
 * the lists back from the dashboard branch of the store. As request and lists change through
 * separate actions, whoever loads events must dispatch both.
 */
import { RequestReducer } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import {
  eventUITypes,
  type EventRecord,
  type TimelineEvent,
} from '../../core/values/timelineEvents';

/** Says only that the events have arrived; they are in the lists below. */
interface EventsArrived {
  readonly data: readonly [];
}

export const eventsRequest = new RequestReducer<EventsArrived>('TIMELINE_EVENTS');

type TimelineEvents = readonly TimelineEvent[];

export const initialInProgressState: TimelineEvents = [];
export const initialUpcomingEventsState: TimelineEvents = [];
export const initialPastEventsState: TimelineEvents = [];

/**
 * Copies each record and adds the kind of its list, since the records arrive without one. A record
 * titled Vest that is passed to setUpcomingEventsGraphQL is stored with the upcoming type, and the
 * original stays unchanged.
 */
const ofType = (
  eventType: TimelineEvent['eventType'],
  events: readonly EventRecord[],
): TimelineEvents => events.map(event => ({ ...event, eventType }));

/**
 * The const assertion keeps the type a literal, which lets the reducers tell from it what the
 * payload is.
 */
export const setInProgressEventsGraphQL = (events: readonly EventRecord[]) =>
  ({
    type: 'SET_IN_PROGRESS_EVENTS_GRAPHQL',
    payload: ofType(eventUITypes.inProgress, events),
  }) as const;

export const setUpcomingEventsGraphQL = (events: readonly EventRecord[]) =>
  ({
    type: 'SET_UPCOMING_EVENTS_GRAPHQL',
    payload: ofType(eventUITypes.upcoming, events),
  }) as const;

export const setCompletedPastEventsGraphQL = (events: readonly EventRecord[]) =>
  ({
    type: 'SET_COMPLETED_EVENTS_GRAPHQL',
    payload: ofType(eventUITypes.past, events),
  }) as const;

/**
 * Empties the past events only. The other two lists have no such action and keep their events
 * until the next answer replaces them.
 */
export const resetPastEvents = () => ({ type: 'RESET_PAST_EVENTS', isSignOfLoad: true }) as const;

export const inProgressAggregatorReducer = (
  state: TimelineEvents = initialInProgressState,
  action: ReturnType<typeof setInProgressEventsGraphQL>,
): TimelineEvents => (action.type === 'SET_IN_PROGRESS_EVENTS_GRAPHQL' ? action.payload : state);

export const UpcomingEventsAggregatorReducer = (
  state: TimelineEvents = initialUpcomingEventsState,
  action: ReturnType<typeof setUpcomingEventsGraphQL>,
): TimelineEvents => (action.type === 'SET_UPCOMING_EVENTS_GRAPHQL' ? action.payload : state);

export const pastEventsAggregatorReducer = (
  state: TimelineEvents = initialPastEventsState,
  action: ReturnType<typeof setCompletedPastEventsGraphQL | typeof resetPastEvents>,
): TimelineEvents => {
  switch (action.type) {
    case 'SET_COMPLETED_EVENTS_GRAPHQL':
      return action.payload;
    case 'RESET_PAST_EVENTS':
      return initialPastEventsState;
    default:
      // Handing back the same array for other actions tells subscribers that nothing has changed.
      return state;
  }
};

export const selectEventsRequest = (state: RootState) => state.dashboard.rawData.events;

export const selectInProgressEvents = (state: RootState) => state.dashboard.inProgressEvents;

export const selectFutureEvents = (state: RootState) => state.dashboard.futureEvents;

export const selectPastEvents = (state: RootState) => state.dashboard.pastEvents;

/**
 * Looks at the lists alone, not at the request, so events from an earlier load count even while a
 * new one runs or after it has failed.
 */
export const selectHasEvents = (state: RootState): boolean =>
  [selectInProgressEvents, selectFutureEvents, selectPastEvents].some(
    selectEvents => selectEvents(state).length > 0,
  );
