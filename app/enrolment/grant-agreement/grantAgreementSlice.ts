import { combineSlices } from '../../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../../core/store/requestReducer';
import type { AppAction, RootState } from '../../core/store/types';
import type { GrantAgreementOverview, GrantDecision } from './grantAgreementApi';

interface GrantAgreementState {
  readonly rawData: {
    readonly overview: RequestReducerState<GrantAgreementOverview>;
    readonly template: RequestReducerState<string>;
    /** Each holds the decision once the service has taken it. */
    readonly accept: RequestReducerState<GrantDecision>;
    readonly decline: RequestReducerState<GrantDecision>;
  };
  readonly workflow: { readonly currentGrantId: number | undefined };
}

export const grantAgreementOverviewReducer = new RequestReducer<GrantAgreementOverview>(
  'GRANT_AGREEMENT_OVERVIEW',
);
export const grantAgreementTemplateReducer = new RequestReducer<string>('GRANT_AGREEMENT_TEMPLATE');
export const grantAgreementAcceptReducer = new RequestReducer<GrantDecision>(
  'GRANT_AGREEMENT_ACCEPT',
);
export const grantAgreementDeclineReducer = new RequestReducer<GrantDecision>(
  'GRANT_AGREEMENT_DECLINE',
);

/** Chooses the grant whose agreement the modal shows; nothing of the one before stays. */
export const setCurrentGrantId = (grantId: number) =>
  ({ type: 'SET_CURRENT_GRANT_ID', grantId }) as const;

const reducer = combineSlices<GrantAgreementState>({
  rawData: combineSlices<GrantAgreementState['rawData']>({
    overview: grantAgreementOverviewReducer.getReducer(),
    template: grantAgreementTemplateReducer.getReducer(),
    accept: grantAgreementAcceptReducer.getReducer(),
    decline: grantAgreementDeclineReducer.getReducer(),
  }),
  workflow: (state = { currentGrantId: undefined }) => state,
});

type GrantAgreementAction = AppAction | ReturnType<typeof setCurrentGrantId>;

export const grantAgreementSliceReducer = (
  state: GrantAgreementState | undefined,
  action: GrantAgreementAction,
): GrantAgreementState =>
  'grantId' in action
    ? { ...reducer(undefined, action), workflow: { currentGrantId: action.grantId } }
    : reducer(state, action);

export const selectGrant = (state: RootState): GrantAgreementOverview | undefined =>
  state.grantAgreement.rawData.overview.data;

export const selectGrantTemplate = (state: RootState): string | undefined =>
  state.grantAgreement.rawData.template.data;

export const selectIsAccepting = (state: RootState): boolean =>
  state.grantAgreement.rawData.accept.isRefreshing;

export const selectIsDeclining = (state: RootState): boolean =>
  state.grantAgreement.rawData.decline.isRefreshing;

/** The participant's word is on its way to the service. */
export const selectIsDeciding = (state: RootState): boolean =>
  selectIsAccepting(state) || selectIsDeclining(state);

export const selectIsDecided = ({ grantAgreement }: RootState): boolean =>
  Boolean(grantAgreement.rawData.accept.data ?? grantAgreement.rawData.decline.data);
