import { pushScreen } from '../core/navigation/navigation';
import {
  SCREEN_US423_CHANGE_CONTRIBUTION_MODAL,
  SCREEN_US423_ENROLMENT_MODAL,
} from '../core/navigation/routeNames';
import type { AppThunk } from '../core/store/types';
import {
  resetUs423Flow,
  setUs423Flow,
  US423_NQ_ENROL_FLOW,
  us423EnrolmentOverviewReducer,
  us423SubmitContributionsReducer,
} from './us423Slice';

export const startUs423EnrolmentFlow =
  (savingsPlanId: number | undefined, offeringSubscriptionId: number | undefined): AppThunk =>
  dispatch => {
    dispatch(us423EnrolmentOverviewReducer.resetAction());
    dispatch(us423SubmitContributionsReducer.resetAction());
    dispatch(resetUs423Flow());
    dispatch(setUs423Flow(US423_NQ_ENROL_FLOW));
    pushScreen(SCREEN_US423_ENROLMENT_MODAL, { savingsPlanId, offeringSubscriptionId });
  };

/** The participant chooses there what to change. */
export const launchUs423MakeChangesModal =
  (savingsPlanId: number | undefined, offeringSubscriptionId: number | undefined): AppThunk =>
  dispatch => {
    dispatch(us423EnrolmentOverviewReducer.resetAction());
    dispatch(resetUs423Flow());
    pushScreen(SCREEN_US423_CHANGE_CONTRIBUTION_MODAL, { savingsPlanId, offeringSubscriptionId });
  };
