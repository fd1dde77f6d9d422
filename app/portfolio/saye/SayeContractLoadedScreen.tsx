/*
 * Lays out the page of a loaded savings contract, from its summary band and rows through recent
 * events and links down to the transaction buttons. The sections come from helpers that take the
 * contract, so the component mainly arranges what they return. A link runs its own `open` when
 * pressed, while a button dispatches the `start` of its transaction.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import { OvFullWidthButton } from '../../ui/buttons/OvFullWidthButton';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { Colors } from '../../ui/theme/colors';
import { LabelledValueRows } from '../components/LabelledValueRows';
import { getRecentEventsForContract } from './sayeContractEvents';
import { SayeContractEventsCard } from './SayeContractEventsCard';
import { sayeContractLinks } from './sayeContractLinks';
import type { SayeContract } from './sayeContractRecords';
import { sayeContractRows } from './sayeContractRows';
import { SayeContractSummaryBand } from './SayeContractSummaryBand';
import { offeredSayeContractTransactions } from './sayeContractTransactions';

const styles = StyleSheet.create({
  events: { backgroundColor: Colors.outsideBackground, paddingBottom: 16 },
  buttons: { paddingVertical: 18 },
});

export const SayeContractLoadedScreen = ({
  sayeContract,
}: {
  readonly sayeContract: SayeContract;
}) => {
  const dispatch = useAppDispatch();
  // Disables the buttons and does not hide them: which ones appear depends on what the contract
  // offers, not on this flag.
  const allowedToTransact = useAppSelector(state => state.auth.allowedToTransact);
  // With no recent events the section header goes too, not just the card. The events are drawn
  // with `future` off, so they appear as past or missing.
  const recentEvents = getRecentEventsForContract(sayeContract);

  // Labels double as React keys, so two links, or two buttons, with the same label would clash.
  return (
    <>
      <SayeContractSummaryBand summary={sayeContract.summary} />
      <OvKeyValueHeaderRow headerText={strings.sayeContract_heading_summary} />
      <LabelledValueRows rows={sayeContractRows(sayeContract)} />
      {recentEvents.length > 0 && (
        <>
          <OvKeyValueHeaderRow headerText={strings.sayeContract_label_events} />
          <View style={styles.events}>
            <SayeContractEventsCard
              events={recentEvents}
              future={false}
              title={strings.sayeContract_label_recentEvents}
            />
          </View>
        </>
      )}
      {sayeContractLinks(sayeContract).map(({ label, open }) => (
        <OvDisclosureRow key={label} leftText={label} onPress={open} />
      ))}
      <View style={styles.buttons}>
        {offeredSayeContractTransactions(sayeContract).map(({ label, start }) => (
          <OvFullWidthButton
            key={label}
            isDisabled={!allowedToTransact}
            label={label}
            onPress={() => dispatch(start)}
          />
        ))}
      </View>
    </>
  );
};
