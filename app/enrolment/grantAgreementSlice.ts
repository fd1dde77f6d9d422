import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';

export interface GrantAgreementState {
  readonly rawData: {
    readonly overview: RequestReducerState<unknown>;
    readonly template: RequestReducerState<unknown>;
    readonly accept: RequestReducerState<unknown>;
    readonly decline: RequestReducerState<unknown>;
  };
  readonly workflow: {
    readonly currentGrantId: number | undefined;
    readonly currentTemplateId: string | undefined;
  };
}

export const grantAgreementOverviewReducer = new RequestReducer('GRANT_AGREEMENT_OVERVIEW');
export const grantAgreementTemplateReducer = new RequestReducer('GRANT_AGREEMENT_TEMPLATE');
export const grantAgreementAcceptReducer = new RequestReducer('GRANT_AGREEMENT_ACCEPT');
export const grantAgreementDeclineReducer = new RequestReducer('GRANT_AGREEMENT_DECLINE');

export const initialGrantAgreementState: GrantAgreementState['workflow'] = {
  currentGrantId: undefined,
  currentTemplateId: undefined,
};

/** Chooses the grant whose agreement the modal shows. */
export const setCurrentGrantId = (grantId: number) =>
  ({ type: 'SET_CURRENT_GRANT_ID', grantId }) as const;

export const grantAgreementReducer = (
  state: GrantAgreementState['workflow'] = initialGrantAgreementState,
  action: ReturnType<typeof setCurrentGrantId>,
): GrantAgreementState['workflow'] =>
  action.type === 'SET_CURRENT_GRANT_ID' ? { ...state, currentGrantId: action.grantId } : state;

export const grantAgreementSliceReducer = combineSlices<GrantAgreementState>({
  rawData: combineSlices<GrantAgreementState['rawData']>({
    overview: grantAgreementOverviewReducer.getReducer(),
    template: grantAgreementTemplateReducer.getReducer(),
    accept: grantAgreementAcceptReducer.getReducer(),
    decline: grantAgreementDeclineReducer.getReducer(),
  }),
  workflow: grantAgreementReducer,
});
