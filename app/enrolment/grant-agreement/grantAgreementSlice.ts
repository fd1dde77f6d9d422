import { combineSlices } from '../../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../../core/store/requestReducer';
import type { RootState } from '../../core/store/types';
import type { GrantAgreementOverview } from './grantAgreementApi';

interface GrantAgreementState {
  readonly rawData: {
    readonly overview: RequestReducerState<GrantAgreementOverview>;
    readonly template: RequestReducerState<string>;
  };
}

export const grantAgreementOverviewReducer = new RequestReducer<GrantAgreementOverview>(
  'GRANT_AGREEMENT_OVERVIEW',
);
export const grantAgreementTemplateReducer = new RequestReducer<string>('GRANT_AGREEMENT_TEMPLATE');

export const grantAgreementSliceReducer = combineSlices<GrantAgreementState>({
  rawData: combineSlices<GrantAgreementState['rawData']>({
    overview: grantAgreementOverviewReducer.getReducer(),
    template: grantAgreementTemplateReducer.getReducer(),
  }),
});

export const selectGrant = (state: RootState): GrantAgreementOverview | undefined =>
  state.grantAgreement.rawData.overview.data;

export const selectGrantTemplate = (state: RootState): string | undefined =>
  state.grantAgreement.rawData.template.data;
