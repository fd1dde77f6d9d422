import { pushScreen } from '../../core/navigation/navigation';
import {
  SCREEN_US423_CHANGE_CONTRIBUTION_MODAL,
  SCREEN_US423_ENROLMENT_MODAL,
} from '../../core/navigation/routeNames';
import { emptyRequest } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import {
  setUs423Flow,
  US423_NQ_ENROL_FLOW,
  US423_NQ_UNSPECIFIED_FLOW,
  us423EnrolmentOverviewReducer,
  us423SubmitContributionsReducer,
  type Us423Flow,
} from './us423Slice';

/** Nothing of another plan stays, nor comes in later. */
const beginAfresh =
  (flow: Us423Flow): AppThunk =>
  dispatch => {
    dispatch(emptyRequest(us423EnrolmentOverviewReducer));
    dispatch(emptyRequest(us423SubmitContributionsReducer));
    dispatch(setUs423Flow(flow));
  };

export const startUs423EnrolmentFlow =
  (savingsPlanId: number | undefined, offeringSubscriptionId: number | undefined): AppThunk =>
  dispatch => {
    dispatch(beginAfresh(US423_NQ_ENROL_FLOW));
    pushScreen(SCREEN_US423_ENROLMENT_MODAL, { savingsPlanId, offeringSubscriptionId });
  };

/** The participant chooses there what to change. */
export const launchUs423MakeChangesModal =
  (savingsPlanId: number | undefined, offeringSubscriptionId: number | undefined): AppThunk =>
  dispatch => {
    dispatch(beginAfresh(US423_NQ_UNSPECIFIED_FLOW));
    pushScreen(SCREEN_US423_CHANGE_CONTRIBUTION_MODAL, { savingsPlanId, offeringSubscriptionId });
  };
