/*
 * Lists the events of one savings contract, upcoming ones in a card above the past ones, under a
 * band with the contract's summary. The contract arrives with the route and can be drawn at once;
 * its key also looks up the stored record, whose payload takes over when there is one. Both lists
 * are worked out from that contract on each draw, and an empty list gets no card.
 */
import { StyleSheet } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_SAYE_CONTRACT_EVENTS } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { OvOuterListView } from '../../ui/pages/OvOuterListView';
import {
  getPastEventsForContract,
  getUpcomingEventsForContract,
  reduceSimilarDates,
} from './sayeContractEvents';
import { SayeContractEventsCard } from './SayeContractEventsCard';
import type { SayeContract } from './sayeContractRecords';
import { selectSayeContract } from './sayeContractSlice';
import { SayeContractSummaryBand } from './SayeContractSummaryBand';

const styles = StyleSheet.create({ content: { paddingBottom: 12 } });

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    /**
     * Carries the whole contract and not just its key, so the page starts no load of its own.
     */
    [SCREEN_SAYE_CONTRACT_EVENTS]: { readonly sayeContract: SayeContract };
  }
}

export const SayeContractEventsScreen = ({
  route,
}: ScreenProps<typeof SCREEN_SAYE_CONTRACT_EVENTS>) => {
  const { sayeContract: openedContract } = getPassedNavigationProps(route);
  // A transaction adds events while the page is open.
  const record = useAppSelector(state =>
    selectSayeContract(state, openedContract.summary.contractPK),
  );
  const sayeContract = record?.payload ?? openedContract;
  const upcomingEvents = getUpcomingEventsForContract(sayeContract);
  // `reduceSimilarDates` is applied to past events alone; upcoming ones are shown as they come.
  const pastEvents = reduceSimilarDates(getPastEventsForContract(sayeContract));

  return (
    <OvOuterListView contentContainerStyle={styles.content}>
      <SayeContractSummaryBand summary={sayeContract.summary} />
      {upcomingEvents.length > 0 && (
        <SayeContractEventsCard
          events={upcomingEvents}
          future
          title={strings.sayeContract_label_upcomingEvents}
        />
      )}
      {pastEvents.length > 0 && (
        <SayeContractEventsCard
          events={pastEvents}
          future={false}
          title={strings.sayeContract_label_pastEvents}
        />
      )}
    </OvOuterListView>
  );
};
