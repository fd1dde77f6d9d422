import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { ErrorTile } from '../../ui/messages/ErrorTile';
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
  const isEmpty = retailAccounts.length + enrolmentCards.length + cards.length === 0;

  return isEmpty && !someNetworkCallsHaveError ? null : (
    <View style={styles.cards}>
      {retailAccounts.map(retailAccount => (
        <ZBPortwayCard
          key={`${retailAccount.holdingsType}_${retailAccount.accountNumber}`}
          retailAccount={retailAccount}
        />
      ))}
      {enrolmentCards.map(card => (
        <TxEnrolmentAndContributionsCard key={card.savingsPlanId} {...card} />
      ))}
      {cards.map(({ key, ...card }) => (
        <AvailableTxCard key={key} {...card} />
      ))}
      {someNetworkCallsHaveError && (
        <ErrorTile errorMessage={strings.tx_generic_network_call_error} />
      )}
    </View>
  );
};
