import { useState } from 'react';

import { strings } from '../../core/i18n/strings';
import { resetStackToScreen, type NavigationHandle } from '../../core/navigation/navigation';
import {
  SCREEN_GRANT_AGREEMENT_DECLINED,
  SCREEN_GRANT_AGREEMENT_SUCCESS,
} from '../../core/navigation/routeNames';
import { useAppDispatch } from '../../core/store/hooks';
import { askToTryAgain } from '../../ui/messages/askToTryAgain';
import { useSubmission } from '../../ui/navigation/useSubmission';
import { decideOnGrant } from './grantAgreementActions';
import type { GrantAgreementOverview, GrantDecision } from './grantAgreementApi';

/**
 * Sends what the participant decides on the grant that they see, and shows the outcome. After a failure
 * they can send that same decision again.
 */
export const useGrantDecision = (
  navigation: NavigationHandle,
  { grantId }: Pick<GrantAgreementOverview, 'grantId'>,
) => {
  const dispatch = useAppDispatch();
  const { isSubmitting, submit } = useSubmission(navigation);
  const [latest, setLatest] = useState<GrantDecision['decision']>();

  const decide = (decision: GrantDecision): void =>
    submit(
      () => {
        setLatest(decision.decision);
        return dispatch(decideOnGrant(grantId, decision));
      },
      isTaken => {
        if (!isTaken) {
          askToTryAgain({
            message: strings.grant_agreement_get_agreement_error_message,
            onTryAgain: () => decide(decision),
          });
        } else if (decision.decision === 'AGREED') {
          resetStackToScreen(SCREEN_GRANT_AGREEMENT_SUCCESS, {});
        } else {
          resetStackToScreen(SCREEN_GRANT_AGREEMENT_DECLINED, {});
        }
      },
    );

  return { decide, /** What is on its way. */ underWay: isSubmitting ? latest : undefined };
};
