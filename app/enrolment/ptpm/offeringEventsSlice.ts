import { RequestReducer } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { TimelineEvent } from '../../core/values/timelineEvents';

/** The past events of the offering that was looked at last. */
export const offeringEventsRequest = new RequestReducer<readonly TimelineEvent[]>(
  'OFFERING_EVENTS',
);

export const selectOfferingEvents = (state: RootState) => state.ptpm.rawData.events;
