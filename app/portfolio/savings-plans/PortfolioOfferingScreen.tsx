/*
 * Shows a plan or one of its offerings together with its past events. The plan passed by
 * navigation identifies the enrolment, while the store supplies its current state. Opening the
 * screen loads the events; pulling to refresh loads the plans as well. RecordPage gets the state
 * of whichever request matters and draws the content from the events.
 */
import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_PORTFOLIO_OFFERING_DETAILS } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { selectOfferingEvents } from '../../enrolment/ptpm/offeringEventsSlice';
import type { SavingsPlan } from '../../enrolment/savingsPlanRecords';
import { getSavingsPlans } from '../../enrolment/savingsPlansActions';
import { selectSavingsPlans, selectSavingsPlansRequest } from '../../enrolment/savingsPlansSlice';
import { OvOuterListView } from '../../ui/pages/OvOuterListView';
import { RecordPage } from '../../ui/pages/RecordPage';
import { tID } from '../../ui/theme/testIds';
import { EventsContainer } from '../../ui/timeline/EventsContainer';
import { getOfferingEvents } from './offeringEventsActions';
import { PortfolioOfferingSummary } from './PortfolioOfferingSummary';

const styles = StyleSheet.create({ page: { paddingBottom: 16 } });

/**
 * Merges the props of this route into the shared RouteProps, so that the plan is typed where they
 * are read.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PORTFOLIO_OFFERING_DETAILS]: { readonly plan: SavingsPlan };
  }
}

/**
 * Entries of one plan share savingsPlanId, so the subscription must match too: plan 1 with
 * subscription 1 is not plan 1 with subscription 2. Without subscriptions both sides are undefined
 * and match.
 */
const isSameEnrolment =
  ({ savingsPlanId, offeringSubscription }: SavingsPlan) =>
  (other: SavingsPlan): boolean =>
    other.savingsPlanId === savingsPlanId &&
    other.offeringSubscription?.offeringSubscriptionId ===
      offeringSubscription?.offeringSubscriptionId;

/** A period of a purchase plan, or a plan without periods, with what happened in it. */
export const PortfolioOfferingScreen = ({
  route,
}: ScreenProps<typeof SCREEN_PORTFOLIO_OFFERING_DETAILS>) => {
  const { plan: opened } = getPassedNavigationProps(route);
  // As it is now: the participant may have changed it from here.
  const plan = useAppSelector(selectSavingsPlans).find(isSameEnrolment(opened)) ?? opened;
  const { savingsPlanId } = opened;
  // Both ids come from the opened plan, so a change in the store does not load the events again.
  const offeringSubscriptionId = opened.offeringSubscription?.offeringSubscriptionId;
  const dispatch = useAppDispatch();
  // While the plans have no data, their request state replaces that of the events, so the page
  // reflects their loading or failure.
  const plans = useAppSelector(selectSavingsPlansRequest);
  const events = useAppSelector(selectOfferingEvents);
  // Without the plans nobody knows any more what the participant contributes.
  const record = plans.data ? events : { ...plans, data: undefined };

  // Stays the same function until an id changes, which keeps the effect below from running on
  // every render. It returns nothing, because React would take a returned value for a cleanup
  // function.
  const load = useCallback(() => {
    void dispatch(getOfferingEvents(savingsPlanId, offeringSubscriptionId));
  }, [dispatch, savingsPlanId, offeringSubscriptionId]);
  // Before anything is drawn: the events of another offering may still be held.
  useLayoutEffect(load, [load]);

  const refresh = () => {
    load();
    void dispatch(getSavingsPlans());
  };

  // Without past events the card is left out, but the summary stays.
  return (
    <RecordPage onRefresh={refresh} record={record}>
      {(pastEvents, refreshControl) => (
        <OvOuterListView contentContainerStyle={styles.page} refreshControl={refreshControl}>
          <PortfolioOfferingSummary plan={plan} />
          {pastEvents.length > 0 && (
            <View testID={tID('recentEventsCard')}>
              <EventsContainer
                containerKey="contribution_events_container"
                events={pastEvents}
                title={strings.sayeContract_label_recentEvents}
              />
            </View>
          )}
        </OvOuterListView>
      )}
    </RecordPage>
  );
};
