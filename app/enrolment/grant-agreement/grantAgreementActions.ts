import { log } from '../../core/net/requests';
import { requireLaunchData } from '../../core/session/launchSlice';
import { emptyRequest, loadRequest } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import { reloadDashboard, reloadPortfolio } from '../../transactions/loadAfterTransaction';
import {
  getGrantAgreement,
  getGrantTemplate,
  sendGrantDecision,
  type GrantAgreementDocument,
  type GrantAgreementOverview,
  type GrantDecision,
} from './grantAgreementApi';
import {
  grantAgreementOverviewReducer,
  grantAgreementTemplateReducer,
} from './grantAgreementSlice';

/** Nothing of the grant before stays. */
export const getGrantAgreementOverview =
  (grantId: number): AppThunk<Promise<GrantAgreementOverview | undefined>> =>
  async dispatch => {
    dispatch(emptyRequest(grantAgreementTemplateReducer));
    return dispatch(
      loadRequest(
        grantAgreementOverviewReducer,
        launchData => getGrantAgreement(launchData, grantId),
        'afresh',
      ),
    );
  };

export const getGrantAgreementTemplate = (
  grantId: number,
  templateId: GrantAgreementDocument['templateId'],
): AppThunk<Promise<string | undefined>> =>
  loadRequest(
    grantAgreementTemplateReducer,
    launchData => getGrantTemplate(launchData, grantId, templateId),
    'afresh',
  );

/** Tells the service what the participant has decided, and gives whether it was taken. */
export const decideOnGrant =
  (grantId: number, decision: GrantDecision): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      await sendGrantDecision(requireLaunchData(getState()), grantId, decision);
    } catch (failure) {
      log('The decision on the grant was not taken', failure);
      return false;
    }
    dispatch(reloadDashboard());
    dispatch(reloadPortfolio());
    return true;
  };
