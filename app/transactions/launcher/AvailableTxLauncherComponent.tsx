/*
 * Lays out what getAvailableTransactions found: retail accounts first, then enrolment cards, then
 * the other cards, each in a DrawingGuard that has the drawn record as its subject. An error tile
 * comes last, beneath whatever could still be offered.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { ErrorTile } from '../../ui/messages/ErrorTile';
import { DrawingGuard } from '../../ui/pages/DrawingGuard';
import { Colors } from '../../ui/theme/colors';
import { AvailableTxCard } from './AvailableTxCard';
import type { AvailableTransactions } from './availableTransactions';
import { TxEnrolmentAndContributionsCard } from './TxEnrolmentAndContributionsCard';
import { ZBPortwayCard } from './ZBPortwayCard';

const styles = StyleSheet.create({
  cards: { backgroundColor: Colors.outsideBackground, paddingBottom: 16 },
});

type AvailableTxLauncherComponentProps = {
  readonly available: AvailableTransactions;
  readonly someNetworkCallsHaveError: boolean;
};

/** A card for each thing that the participant can do now. */
export const AvailableTxLauncherComponent = ({
  available: { retailAccounts, enrolmentCards, cards },
  someNetworkCallsHaveError,
}: AvailableTxLauncherComponentProps) => {
  // Adds the three lengths, so a single card of any kind makes the list count as filled.
  const isEmpty = retailAccounts.length + enrolmentCards.length + cards.length === 0;

  // With no cards and no error nothing is drawn, not even the background. With no cards but a
  // failed call the tile stands alone, so a failure does not look like an empty offer. Keys have
  // to be unique only within each of the three lists, as React treats each array separately.
  return isEmpty && !someNetworkCallsHaveError ? null : (
    <View style={styles.cards}>
      {retailAccounts.map(retailAccount => (
        <DrawingGuard
          key={`${retailAccount.holdingsType}_${retailAccount.accountNumber}`}
          subject={retailAccount}
        >
          <ZBPortwayCard retailAccount={retailAccount} />
        </DrawingGuard>
      ))}
      {enrolmentCards.map(card => (
        <DrawingGuard key={card.savingsPlanId} subject={card}>
          <TxEnrolmentAndContributionsCard {...card} />
        </DrawingGuard>
      ))}
      {cards.map(card => (
        <DrawingGuard key={card.key} subject={card}>
          <AvailableTxCard body={card.body} buttons={card.buttons} />
        </DrawingGuard>
      ))}
      {someNetworkCallsHaveError && (
        <ErrorTile errorMessage={strings.tx_generic_network_call_error} />
      )}
    </View>
  );
};
