import { strings } from '../../core/i18n/strings';
import { resetStackToScreen } from '../../core/navigation/navigation';
import {
  SCREEN_GRANT_AGREEMENT_DECLINED,
  SCREEN_GRANT_AGREEMENT_SUCCESS,
} from '../../core/navigation/routeNames';
import { whenTransitionHasEnded } from '../../core/navigation/transitioningFlag';
import { loadRequest } from '../../core/store/loadRequest';
import type { AppThunk, RootState } from '../../core/store/types';
import { reloadDashboard, reloadPortfolio } from '../../transactions/loadAfterTransaction';
import { askToTryAgain } from '../askToTryAgain';
import {
  getGrantAgreement,
  getGrantTemplate,
  sendGrantDecision,
  type GrantAgreementDocument,
  type GrantAgreementOverview,
  type GrantDecision,
} from './grantAgreementApi';
import {
  grantAgreementAcceptReducer,
  grantAgreementDeclineReducer,
  grantAgreementOverviewReducer,
  grantAgreementTemplateReducer,
  selectIsDecided,
  selectIsDeciding,
} from './grantAgreementSlice';

const requireGrantId = ({ grantAgreement }: RootState): number => {
  const { currentGrantId } = grantAgreement.workflow;
  if (currentGrantId === undefined) {
    throw new Error('No grant was chosen');
  }
  return currentGrantId;
};

export const getGrantAgreementOverview =
  (): AppThunk<Promise<GrantAgreementOverview | undefined>> => async (dispatch, getState) => {
    const grantId = requireGrantId(getState());
    return dispatch(
      loadRequest(
        grantAgreementOverviewReducer,
        launchData => getGrantAgreement(launchData, grantId),
        'afresh',
      ),
    );
  };

export const getGrantAgreementTemplate =
  (templateId: GrantAgreementDocument['templateId']): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const grantId = requireGrantId(getState());
    return dispatch(
      loadRequest(
        grantAgreementTemplateReducer,
        launchData => getGrantTemplate(launchData, grantId, templateId),
        'afresh',
      ),
    );
  };

/**
 * Sends what the participant has decided, and shows the outcome. After a failure they can send that
 * same decision again. There is only one: what is tapped while it is on its way does nothing.
 */
export const decideOnGrant =
  (decision: GrantDecision): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    if (selectIsDeciding(state) || selectIsDecided(state)) {
      return;
    }
    const grantId = requireGrantId(state);
    const isAccepting = decision.decision === 'AGREED';
    const sent = await dispatch(
      loadRequest(
        isAccepting ? grantAgreementAcceptReducer : grantAgreementDeclineReducer,
        async launchData => {
          await sendGrantDecision(launchData, grantId, decision);
          return decision;
        },
        'afresh',
      ),
    );
    await whenTransitionHasEnded();
    if (sent) {
      dispatch(reloadDashboard());
      dispatch(reloadPortfolio());
      resetStackToScreen(
        isAccepting ? SCREEN_GRANT_AGREEMENT_SUCCESS : SCREEN_GRANT_AGREEMENT_DECLINED,
        {},
      );
      return;
    }
    askToTryAgain({
      message: strings.grant_agreement_get_agreement_error_message,
      onTryAgain: () => void dispatch(decideOnGrant(decision)),
    });
  };
