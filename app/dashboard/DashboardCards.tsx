import type { ReactElement } from 'react';
import { FlatList, StyleSheet, type RefreshControlProps } from 'react-native';

import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { filterTasksForDashboardTab } from '../messages/dashboardTasks';
import { selectTasks } from '../messages/notificationsSlice';
import { tID } from '../ui/theme/testIds';
import { CommonStyles } from '../ui/theme/styles';
import { BlackoutBar } from './BlackoutBar';
import { ChartsContainer } from './ChartsContainer';
import {
  selectBarChartsRequest,
  selectBlackoutOrHolidayMessage,
  selectEventsRequest,
  selectFutureEvents,
  selectHeroValue,
  selectInProgressEvents,
  selectPastEvents,
  selectPortfolioBreakdown,
  selectQuotes,
  selectYearlyColumns,
} from './dashboardSlice';
import {
  selectDoChartsHaveErrors,
  selectShouldShowCharts,
  selectShouldShowQuotes,
} from './dashboardView';
import { getEventsCards } from './eventsCards';
import { resetHeroToDefaultValueAction, setHeroDisplayValuesAction } from './heroValueSlice';
import { selectPortfolioSegments } from './portfolioSegmentsSlice';
import { QuotesContainer } from './QuotesContainer';
import { TasksContainer } from './TasksContainer';

const styles = StyleSheet.create({ column: { paddingBottom: 16 } });

type DashboardCardsProps = { readonly refreshControl: ReactElement<RefreshControlProps> };

export const DashboardCards = ({ refreshControl }: DashboardCardsProps) => {
  const dispatch = useAppDispatch();
  const message = useAppSelector(selectBlackoutOrHolidayMessage);
  const tasks = filterTasksForDashboardTab(useAppSelector(selectTasks));
  const heroValue = useAppSelector(selectHeroValue);
  const segments = useAppSelector(selectPortfolioSegments);
  const yearlyColumns = useAppSelector(selectYearlyColumns);
  const portfolioBreakdown = useAppSelector(selectPortfolioBreakdown);
  const areBarsRefreshing = useAppSelector(selectBarChartsRequest).isRefreshing;
  const doChartsHaveErrors = useAppSelector(selectDoChartsHaveErrors);
  const shouldShowCharts = useAppSelector(selectShouldShowCharts);
  const shouldShowQuotes = useAppSelector(selectShouldShowQuotes);
  const quotes = useAppSelector(selectQuotes);
  const events = useAppSelector(selectEventsRequest);
  const pastEvents = useAppSelector(selectPastEvents);
  const inProgressEvents = useAppSelector(selectInProgressEvents);
  const futureEvents = useAppSelector(selectFutureEvents);

  const cards = [
    message && <BlackoutBar key="blackout" message={message} />,
    tasks.length > 0 && <TasksContainer containerKey="tasks_container" key="tasks" tasks={tasks} />,
    shouldShowCharts && (
      <ChartsContainer
        changeHeroValue={(title, value) => dispatch(setHeroDisplayValuesAction(title, value))}
        error={doChartsHaveErrors}
        heroValue={heroValue}
        key="charts"
        pieChartData={segments}
        portfolioBreakdown={portfolioBreakdown}
        portfolioSummaryYearlyDataIsRefreshing={areBarsRefreshing}
        resetHeroValue={title => dispatch(resetHeroToDefaultValueAction(title))}
        testID={tID('chartsContainerHeroTile')}
        yearlyBreakdown={yearlyColumns}
      />
    ),
    shouldShowQuotes && <QuotesContainer key="quotes" quotes={quotes} />,
    ...getEventsCards(events, pastEvents, inProgressEvents, futureEvents),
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
