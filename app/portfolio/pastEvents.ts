import type { OvPtpLaunchData } from '../core/session/launchData';
import { loadRequest } from '../core/store/loadRequest';
import type { RequestReducer } from '../core/store/requestReducer';
import { eventUITypes, type EventRecord, type TimelineEvent } from '../core/values/timelineEvents';

/** Loads the past events of an offering or an account, of which a slice holds one at a time. */
export const loadPastEvents = (
  slice: RequestReducer<readonly TimelineEvent[]>,
  request: (launchData: OvPtpLaunchData, employeePK: string) => Promise<readonly EventRecord[]>,
) =>
  loadRequest(
    slice,
    async (launchData, employeePK) => {
      const events = await request(launchData, employeePK);
      return events.map(event => ({ ...event, eventType: eventUITypes.past }));
    },
    'afresh',
  );
