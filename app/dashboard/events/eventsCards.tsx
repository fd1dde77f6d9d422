/*
 * Turns the state of the events request and the three lists of events into the cards of the
 * timeline. An error comes first, then loading, and only after both are ruled out do the lists
 * themselves matter. It returns keyed elements in an array, so the caller can place them among
 * others.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { RequestReducerState } from '../../core/store/requestReducer';
import type { TimelineEvent } from '../../core/values/timelineEvents';
import { Card } from '../../ui/rows/Card';
import { ErrorTile } from '../../ui/messages/ErrorTile';
import { LoadingSpinner } from '../../ui/messages/LoadingSpinner';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle } from '../../ui/theme/typography';
import { EventsContainer } from '../../ui/timeline/EventsContainer';

const styles = StyleSheet.create({
  loading: { height: 150 },
  duration: { ...ovFontStyle('normal'), color: Colors.bodyTextLight, fontSize: 13, marginTop: 16 },
});

/**
 * The three lists share this type, so the compiler does not notice when two of them are passed in
 * the wrong order.
 */
type TimelineEvents = readonly TimelineEvent[];

/** The cards of the timeline, a place for each while it loads, or what went wrong. */
export const getEventsCards = (
  { isRefreshing, error }: Pick<RequestReducerState<unknown>, 'isRefreshing' | 'error'>,
  pastEvents: TimelineEvents,
  inProgressEvents: TimelineEvents,
  futureEvents: TimelineEvents,
): readonly ReactElement[] => {
  // One tile stands for all three lists, even if some still hold events from an earlier load.
  if (error) {
    return [<ErrorTile errorMessage={strings.dashboard_timeline_error} key="events_error" />];
  }
  const cards = [
    {
      testID: 'inProgress',
      containerKey: 'in_progress_events_container',
      title: strings.dashboard_timeline_in_progress,
      events: inProgressEvents,
    },
    {
      testID: 'upcoming',
      containerKey: 'upcoming_events_container',
      title: strings.dashboard_timeline_upcomingEvents,
      events: futureEvents,
    },
    {
      testID: 'past',
      containerKey: 'past_events_container',
      title: strings.dashboard_timeline_pastEvents,
      events: pastEvents,
      footerContent: (
        <Text style={styles.duration} testID="pastEventsDurationText">
          {strings.dashboard_timeline_pastEvents_durationText}
        </Text>
      ),
    },
  ];
  // Gives three placeholders whatever the lists hold, so earlier events are hidden during a load.
  if (isRefreshing) {
    return cards.map(({ testID }) => (
      <Card key={`${testID}_loading`}>
        <View style={styles.loading}>
          <LoadingSpinner />
        </View>
      </Card>
    ));
  }
  // An empty list gets no card: with two events in progress, none upcoming and five past, two
  // cards remain. If all are empty, so is the result.
  return cards
    .filter(({ events }) => events.length > 0)
    .map(({ testID, ...card }) => (
      <EventsContainer {...card} key={card.containerKey} testID={tID(testID)} />
    ));
};
