import { loadAfter } from '../../core/store/loadAfter';
import { loadOffer } from '../../core/store/loadOffer';
import { emptyRequest, loadRequest } from '../../core/store/loadRequest';
import { submitChange } from '../../core/store/submitChange';
import type { AppThunk } from '../../core/store/types';
import {
  getGrantAgreement,
  getGrantTemplate,
  sendGrantDecision,
  type GrantAgreementDocument,
  type GrantAgreementOverview,
  type GrantDecision,
} from './grantAgreementApi';
import {
  grantAgreementOverviewRequest,
  grantAgreementTemplateRequest,
} from './grantAgreementSlice';

/** Nothing of the grant before stays. */
export const getGrantAgreementOverview =
  (grantId: number): AppThunk<Promise<GrantAgreementOverview | undefined>> =>
  async dispatch => {
    dispatch(emptyRequest(grantAgreementTemplateRequest));
    return dispatch(
      loadOffer(
        grantAgreementOverviewRequest,
        launchData => getGrantAgreement(launchData, grantId),
        loadAfter('GRANT_DECISION'),
      ),
    );
  };

export const getGrantAgreementTemplate = (
  grantId: number,
  templateId: GrantAgreementDocument['templateId'],
): AppThunk<Promise<string | undefined>> =>
  loadRequest(
    grantAgreementTemplateRequest,
    launchData => getGrantTemplate(launchData, grantId, templateId),
    'afresh',
  );

/** Tells the service what the participant has decided, and gives whether it was taken. */
export const decideOnGrant = (grantId: number, decision: GrantDecision) =>
  submitChange<boolean>({
    send: async launchData => {
      await sendGrantDecision(launchData, grantId, decision);
      return true;
    },
    loadAfterwards: loadAfter('GRANT_DECISION'),
    onFailure: () => false,
  });
