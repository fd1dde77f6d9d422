/*
 * Reports tab views to analytics without repeating the same tab in a row. `onTabChange` compares
 * the tab with the one in the slice, reports it and then stores it through the reducer.
 */
import { fireAnalyticsViewTabEvent, trackEvent } from '../analytics/analytics';
import type { AppThunk } from '../store/types';

export const DASHBOARD_TAB = 'DASHBOARD';
export const PORTFOLIO_TAB = 'PORTFOLIO';
export const TRANSACTIONS_TAB = 'TRANSACTIONS';
export const SETTINGS_TAB = 'SETTINGS';
export const MESSAGES_TAB = 'MESSAGES';

const analyticsNames: Readonly<Record<string, string>> = {
  [DASHBOARD_TAB]: 'Dashboard',
  [PORTFOLIO_TAB]: 'Portfolio',
  [TRANSACTIONS_TAB]: 'Transactions',
  [SETTINGS_TAB]: 'Settings',
  [MESSAGES_TAB]: 'Messages',
};

interface TabsState {
  /** The tab that was last reported, not the one in view. */
  readonly currentTab: string | undefined;
}

export const initialTabsState: TabsState = { currentTab: undefined };

interface SetCurrentTab {
  readonly type: 'SET_CURRENT_TAB';
  readonly tab: string;
}

export const tabsReducer = (
  state: TabsState = initialTabsState,
  action: SetCurrentTab,
): TabsState => (action.type === 'SET_CURRENT_TAB' ? { currentTab: action.tab } : state);

/** Reports a tab to analytics, once until another one is reported. */
export const onTabChange =
  (tab: string): AppThunk =>
  (dispatch, getState) => {
    // Only the last report counts: dashboard, dashboard, portfolio, dashboard makes three reports,
    // not two.
    if (getState().tabs.currentTab === tab) {
      return;
    }
    // A tab that `analyticsNames` does not list is still reported, under an empty name.
    dispatch(fireAnalyticsViewTabEvent(analyticsNames[tab] ?? ''));
    trackEvent(tab);
    // Stored last, so that a report that throws leaves the tab open for another try.
    dispatch<SetCurrentTab>({ type: 'SET_CURRENT_TAB', tab });
  };
