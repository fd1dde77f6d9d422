import { RequestReducer, type RequestReducerState } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { TimelineEvent } from '../../core/values/timelineEvents';

export type OfferingEventsState = RequestReducerState<readonly TimelineEvent[]>;

/** The past events of the offering that was looked at last. */
export const offeringEventsReducer = new RequestReducer<readonly TimelineEvent[]>(
  'OFFERING_EVENTS',
);

export const selectOfferingEvents = (state: RootState): OfferingEventsState =>
  state.ptpm.rawData.events;
