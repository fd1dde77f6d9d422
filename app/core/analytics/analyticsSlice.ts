/**
 * Holds one flag, off at the start, that tells whether a login call should be sent.
 * `trackNextZBLoginAnalyticsEvent` switches it on and `hasTrackedZbLoginAnalyticsEvent` switches
 * it off; other actions get the same state object back, so nothing appears changed to its readers.
 */
interface AnalyticsState {
  readonly shouldSendLoginCall: boolean;
}

const initialAnalyticsState: AnalyticsState = { shouldSendLoginCall: false };

export const trackNextZBLoginAnalyticsEvent = () =>
  ({ type: 'IGNORE_NEXT_ZB_LOGIN_ANALYTICS_EVENT' }) as const;

export const hasTrackedZbLoginAnalyticsEvent = () =>
  ({ type: 'IGNORED_ZB_LOGIN_ANALYTICS_EVENT' }) as const;

type AnalyticsAction = ReturnType<
  typeof trackNextZBLoginAnalyticsEvent | typeof hasTrackedZbLoginAnalyticsEvent
>;

export const analyticsReducer = (
  state: AnalyticsState = initialAnalyticsState,
  action: AnalyticsAction,
): AnalyticsState => {
  switch (action.type) {
    case 'IGNORE_NEXT_ZB_LOGIN_ANALYTICS_EVENT':
      return { shouldSendLoginCall: true };
    case 'IGNORED_ZB_LOGIN_ANALYTICS_EVENT':
      return { shouldSendLoginCall: false };
    default:
      return state;
  }
};
