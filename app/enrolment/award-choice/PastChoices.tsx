/*
 * Lists earlier elections under a title that opens and closes on a tap. Each one becomes a
 * timeline entry headed by its date, with the awards and their percentages of that time as its
 * details.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { eventUITypes } from '../../core/values/timelineEvents';
import chevronIcon from '../../images/official/chevron-right.png';
import { OvTouchFeedback } from '../../ui/rows/OvTouchFeedback';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import { TimelineEventCell } from '../../ui/timeline/TimelineEventCell';
import { DottedLine } from './DottedLine';
import type { PastElection } from './flexibleGrantElectionApi';

/**
 * The open chevron replaces the whole transform of the closed one and keeps its tint, so the turns
 * don't add up: the icon that points right is turned down when closed and up when open.
 */
const styles = StyleSheet.create({
  box: { borderColor: Colors.cardBorderColor, borderRadius: 4, borderWidth: 1 },
  title: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 16,
  },
  titleText: { ...ovTypography('Body'), flexShrink: 1 },
  chevron: { tintColor: Colors.disclosureIndicatorTintColor, transform: [{ rotate: '90deg' }] },
  openChevron: { transform: [{ rotate: '-90deg' }] },
  award: { flexDirection: 'row', paddingTop: 4 },
  awards: { paddingBottom: 12 },
  awardName: { ...ovTypography('Small'), flexShrink: 1 },
  percentage: ovTypography('Small'),
});

/**
 * A past election without awards gives an empty block. A missing percentage leaves its place
 * blank, while 0 is shown as "0%". The award name is the key, so it has to be unique within one
 * election.
 */
const Awards = ({ pastElectionAwards }: PastElection) => (
  <View style={styles.awards}>
    {pastElectionAwards?.map(({ awardName, awardPercentageSelected }) => (
      <View key={awardName} style={styles.award}>
        <Text style={styles.awardName}>{awardName}</Text>
        <DottedLine />
        <Text style={styles.percentage}>
          {awardPercentageSelected !== undefined && `${awardPercentageSelected}%`}
        </Text>
      </View>
    ))}
  </View>
);

/** How the participant has chosen before; closed until it is asked for. */
export const PastChoices = ({ elections }: { readonly elections: readonly PastElection[] }) => {
  // Local to this component, so the list is closed again whenever it is mounted anew.
  const [isOpen, setIsOpen] = useState(false);

  // The entries are mounted just while the list is open. Their key is the selected date, which
  // must therefore differ between elections. With a single election, index 0 is both the first and
  // the last item; with three, index 2 is the last.
  return (
    <View style={styles.box}>
      <OvTouchFeedback accessibilityState={{ expanded: isOpen }} onPress={() => setIsOpen(!isOpen)}>
        <View style={styles.title}>
          <Text style={styles.titleText}>{strings.flexible_grant_election_see_past_choices}</Text>
          <Image source={chevronIcon} style={[styles.chevron, isOpen && styles.openChevron]} />
        </View>
      </OvTouchFeedback>
      {isOpen &&
        elections.map((election, index) => (
          <TimelineEventCell
            key={election.selectedDate}
            details={<Awards {...election} />}
            eventType={eventUITypes.pastChoices}
            index={index}
            isFirstItem={index === 0}
            isLastItem={index === elections.length - 1}
            title={formatLongJsonLocalDate(election.selectedDate)}
          />
        ))}
    </View>
  );
};
