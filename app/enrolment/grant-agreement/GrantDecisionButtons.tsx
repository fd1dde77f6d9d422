import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_GRANT_AGREEMENT_DECLINE_REASON } from '../../core/navigation/routeNames';
import { PrimaryButton, SecondaryButton } from '../../ui/buttons/buttonVariants';
import { Alert } from '../../ui/messages/Alert';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import {
  canDeclineGrant,
  mustDeclineWithReason,
  obstacleToAccepting,
  type Reading,
} from './acceptanceRules';
import type { GrantAgreementOverview, GrantDecision } from './grantAgreementApi';

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 16 },
  buttonsInLines: { flexDirection: 'column', gap: 12 },
  button: { flex: 1 },
});

type GrantDecisionButtonsProps = {
  readonly grant: GrantAgreementOverview;
  readonly reading: Reading;
  readonly decide: (decision: GrantDecision) => void;
  /** The decision that is on its way. */
  readonly underWay: GrantDecision['decision'] | undefined;
};

export const GrantDecisionButtons = ({
  grant,
  reading,
  decide,
  underWay,
}: GrantDecisionButtonsProps) => {
  const isEnlarged = useHasEnlargedTexts();
  const outerStyle = isEnlarged ? undefined : styles.button;
  const isAccepting = underWay === 'AGREED';
  const isDeclining = underWay === 'DISAGREED';
  const obstacle = obstacleToAccepting(grant, reading);

  const accept = () => {
    if (obstacle) {
      Alert.alert(
        strings.grant_agreement_has_not_viewed_agreement_alert_title,
        strings.grant_agreement_has_not_viewed_agreement_alert_body,
        [{ text: strings.button_ok }],
        { cancelable: true },
      );
      return;
    }
    decide({ decision: 'AGREED' });
  };

  const decline = () => {
    if (mustDeclineWithReason(grant)) {
      pushScreen(SCREEN_GRANT_AGREEMENT_DECLINE_REASON, {});
    } else {
      decide({ decision: 'DISAGREED' });
    }
  };

  return canDeclineGrant(grant) ? (
    <View style={[styles.buttons, isEnlarged && styles.buttonsInLines]}>
      <PrimaryButton
        isDisabled={isDeclining || obstacle === 'CONFIRM_EACH'}
        onPress={accept}
        outerStyle={outerStyle}
        showSpinner={isAccepting}
        testID="grantAgreementAcceptButton"
        text={strings.button_accept}
      />
      <SecondaryButton
        isDisabled={isAccepting}
        onPress={decline}
        outerStyle={outerStyle}
        showSpinner={isDeclining}
        testID="grantAgreementDeclineButton"
        text={strings.button_decline}
      />
    </View>
  ) : (
    <PrimaryButton
      onPress={accept}
      showSpinner={isAccepting}
      testID="grantAgreementAcceptButton"
      text={strings.grant_agreement_accept_only_button}
    />
  );
};
