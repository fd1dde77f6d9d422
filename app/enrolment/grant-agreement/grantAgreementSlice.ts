import { combineReducers } from 'redux';

import { RequestReducer } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { GrantAgreementOverview } from './grantAgreementApi';

export const grantAgreementOverviewRequest = new RequestReducer<GrantAgreementOverview>(
  'GRANT_AGREEMENT_OVERVIEW',
);
export const grantAgreementTemplateRequest = new RequestReducer<string>('GRANT_AGREEMENT_TEMPLATE');

export const grantAgreementSliceReducer = combineReducers({
  rawData: combineReducers({
    overview: grantAgreementOverviewRequest.getReducer(),
    template: grantAgreementTemplateRequest.getReducer(),
  }),
});

export const selectGrant = (state: RootState): GrantAgreementOverview | undefined =>
  state.grantAgreement.rawData.overview.data;

export const selectGrantTemplate = (state: RootState): string | undefined =>
  state.grantAgreement.rawData.template.data;
