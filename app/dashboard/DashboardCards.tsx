/*
 * Collects the dashboard's cards from several parts of the store and shows them as rows of one
 * scrolling list. Each part decides by its own condition whether it gives a card, and events may
 * add many. The finished elements are themselves the list's data, so drawing a row merely returns
 * its item. The refresh control comes from the parent, which knows how to load.
 */
import { type ReactElement, useMemo } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { strings } from '../core/i18n/strings';
import { useAppSelector } from '../core/store/hooks';
import { selectTasks } from '../messages/notificationsSlice';
import { ErrorTile } from '../ui/messages/ErrorTile';
import { guardedRow } from '../ui/pages/DrawingGuard';
import type { RefreshControlElement } from '../ui/pages/PageRefreshControl';
import { CommonStyles } from '../ui/theme/styles';
import { BlackoutBar } from './banner/BlackoutBar';
import { selectBlackoutOrHolidayMessage } from './banner/blackoutOrHolidaySlice';
import { DashboardCharts } from './charts/DashboardCharts';
import { selectShouldShowCharts } from './dashboardView';
import { getEventsCards } from './events/eventsCards';
import {
  selectEventsRequest,
  selectFutureEvents,
  selectInProgressEvents,
  selectPastEvents,
} from './events/eventsSlice';
import { QuotesContainer } from './quotes/QuotesContainer';
import { selectHasQuotes, selectQuotes } from './quotes/quotesSlice';
import { filterTasksForDashboardTab } from './tasks/dashboardTasks';
import { TasksContainer } from './tasks/TasksContainer';

const styles = StyleSheet.create({ column: { paddingBottom: 16 } });

/**
 * Made once outside the component, so the list gets the same function at every drawing; one made
 * inside would look new each time and have the rows drawn again.
 */
const renderCard = guardedRow(({ item }: { readonly item: ReactElement }) => item);

type DashboardCardsProps = { readonly refreshControl: RefreshControlElement };

export const DashboardCards = ({ refreshControl }: DashboardCardsProps) => {
  const message = useAppSelector(selectBlackoutOrHolidayMessage);
  // Filtered after the selector has run. A selector that builds a new array on each call would
  // look changed after every action and draw the page again for nothing.
  const tasks = filterTasksForDashboardTab(useAppSelector(selectTasks));
  const shouldShowCharts = useAppSelector(selectShouldShowCharts);
  const hasQuotes = useAppSelector(selectHasQuotes);
  const quotes = useAppSelector(selectQuotes);
  const events = useAppSelector(selectEventsRequest);
  const pastEvents = useAppSelector(selectPastEvents);
  const inProgressEvents = useAppSelector(selectInProgressEvents);
  const futureEvents = useAppSelector(selectFutureEvents);

  // Of hundreds of rows, so not drawn again for what the other cards show.
  const eventsCards = useMemo(
    () => getEventsCards(events, pastEvents, inProgressEvents, futureEvents),
    [events, futureEvents, inProgressEvents, pastEvents],
  );

  // The order here is the order on the page. A condition that fails leaves false or undefined,
  // which the filter drops: with no message, two tasks, no charts and no quotes, the tasks come
  // first and the events follow. Events are spread into the list rather than wrapped in one card,
  // so that the list can draw them row by row as they scroll into view.
  const cards = [
    message && <BlackoutBar key="blackout" message={message} />,
    tasks.length > 0 && <TasksContainer containerKey="tasks_container" key="tasks" tasks={tasks} />,
    shouldShowCharts && <DashboardCharts key="charts" />,
    hasQuotes && <QuotesContainer key="quotes" quotes={quotes} />,
    ...eventsCards,
  ].filter(card => !!card);

  // Row keys are the elements' own keys, so a new card needs one that no other card uses. Cards
  // without a key would share "" and be mixed up when the list changes.
  return (
    <FlatList
      contentContainerStyle={styles.column}
      data={cards}
      keyExtractor={card => card.key ?? ''}
      // Without any card something has failed: the tasks, which have no place of their own to say so.
      ListEmptyComponent={<ErrorTile errorMessage={strings.dashboard_error_alert_message} />}
      refreshControl={refreshControl}
      renderItem={renderCard}
      style={CommonStyles.outsideContainer}
      testID="dashboardScrollView"
    />
  );
};
