import { useMemo } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { useAppSelector } from '../core/store/hooks';
import { filterTasksForDashboardTab } from '../messages/dashboardTasks';
import { selectTasks } from '../messages/notificationsSlice';
import type { RefreshControlElement } from '../ui/components/TintedRefreshControl';
import { CommonStyles } from '../ui/theme/styles';
import { BlackoutBar } from './BlackoutBar';
import { DashboardCharts } from './DashboardCharts';
import {
  selectBlackoutOrHolidayMessage,
  selectEventsRequest,
  selectFutureEvents,
  selectInProgressEvents,
  selectPastEvents,
  selectQuotes,
} from './dashboardSlice';
import { selectShouldShowCharts, selectShouldShowQuotes } from './dashboardView';
import { getEventsCards } from './eventsCards';
import { QuotesContainer } from './QuotesContainer';
import { TasksContainer } from './TasksContainer';

const styles = StyleSheet.create({ column: { paddingBottom: 16 } });

type DashboardCardsProps = { readonly refreshControl: RefreshControlElement };

export const DashboardCards = ({ refreshControl }: DashboardCardsProps) => {
  const message = useAppSelector(selectBlackoutOrHolidayMessage);
  const tasks = filterTasksForDashboardTab(useAppSelector(selectTasks));
  const shouldShowCharts = useAppSelector(selectShouldShowCharts);
  const shouldShowQuotes = useAppSelector(selectShouldShowQuotes);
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

  const cards = [
    message && <BlackoutBar key="blackout" message={message} />,
    tasks.length > 0 && <TasksContainer containerKey="tasks_container" key="tasks" tasks={tasks} />,
    shouldShowCharts && <DashboardCharts key="charts" />,
    shouldShowQuotes && <QuotesContainer key="quotes" quotes={quotes} />,
    ...eventsCards,
  ].filter(card => !!card);

  return (
    <FlatList
      contentContainerStyle={styles.column}
      data={cards}
      keyExtractor={card => card.key ?? ''}
      refreshControl={refreshControl}
      renderItem={({ item }) => item}
      style={CommonStyles.outsideContainer}
      testID="dashboardScrollView"
    />
  );
};
