import { Alert, StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_GRANT_AGREEMENT_DECLINE_REASON } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { PrimaryButton, SecondaryButton } from '../../ui/buttons/buttonVariants';
import {
  canDeclineGrant,
  mustDeclineWithReason,
  obstacleToAccepting,
  type Reading,
} from './acceptanceRules';
import { decideOnGrant } from './grantAgreementActions';
import type { GrantAgreementOverview } from './grantAgreementApi';
import { selectIsAccepting, selectIsDeclining } from './grantAgreementSlice';

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
});

type GrantDecisionButtonsProps = {
  readonly grant: GrantAgreementOverview;
  readonly reading: Reading;
};

export const GrantDecisionButtons = ({ grant, reading }: GrantDecisionButtonsProps) => {
  const dispatch = useAppDispatch();
  const isAccepting = useAppSelector(selectIsAccepting);
  const isDeclining = useAppSelector(selectIsDeclining);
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
    void dispatch(decideOnGrant({ decision: 'AGREED' }));
  };

  const decline = () => {
    if (mustDeclineWithReason(grant)) {
      pushScreen(SCREEN_GRANT_AGREEMENT_DECLINE_REASON, {});
    } else {
      void dispatch(decideOnGrant({ decision: 'DISAGREED' }));
    }
  };

  return canDeclineGrant(grant) ? (
    <View style={styles.buttons}>
      <PrimaryButton
        isDisabled={isDeclining || obstacle === 'CONFIRM_EACH'}
        onPress={accept}
        outerStyle={styles.button}
        showSpinner={isAccepting}
        testID="grantAgreementAcceptButton"
        text={strings.button_accept}
      />
      <SecondaryButton
        isDisabled={isAccepting}
        onPress={decline}
        outerStyle={styles.button}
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
