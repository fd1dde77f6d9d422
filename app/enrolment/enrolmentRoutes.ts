import type {
  SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL,
  SCREEN_GRANT_AGREEMENT_MODAL,
  SCREEN_PTPM_ENROLMENT_MODAL,
  SCREEN_US423_CHANGE_CONTRIBUTION_MODAL,
  SCREEN_US423_ENROLMENT_MODAL,
} from '../core/navigation/routeNames';
import type { PtpmWorkflow } from './ptpm/ptpmSlice';

export interface OfferingRouteProps {
  readonly savingsPlanId: number | undefined;
  /** None for a plan that is joined as a whole. */
  readonly offeringSubscriptionId: number | undefined;
}

export interface PtpmEnrolmentRouteProps extends OfferingRouteProps {
  readonly title: string;
  readonly workflow: PtpmWorkflow;
}

declare module '../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL]: { readonly employeePreGrantId: number };
    [SCREEN_GRANT_AGREEMENT_MODAL]: { readonly grantId: number };
    [SCREEN_PTPM_ENROLMENT_MODAL]: PtpmEnrolmentRouteProps;
    [SCREEN_US423_ENROLMENT_MODAL]: OfferingRouteProps;
    [SCREEN_US423_CHANGE_CONTRIBUTION_MODAL]: OfferingRouteProps;
  }
}
