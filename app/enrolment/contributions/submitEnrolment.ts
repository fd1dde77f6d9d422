import { strings } from '../../core/i18n/strings';
import type { ServerLink } from '../../core/net/participantApi';
import { loadRequest } from '../../core/store/loadRequest';
import type { RequestReducer } from '../../core/store/requestReducer';
import type { AppThunk } from '../../core/store/types';
import { getDashboardData } from '../../dashboard/dashboardActions';
import { reloadDashboard, reloadPortfolio } from '../../transactions/loadAfterTransaction';
import { getSavingsPlans } from '../savingsPlansActions';
import { sendEnrolment } from './enrolmentApi';

/** The tasks of the home tab are also what the transactions tab offers. */
const reloadAfterEnrolment = (): AppThunk => dispatch => {
  dispatch(reloadDashboard());
  dispatch(getDashboardData());
  void dispatch(getSavingsPlans());
  dispatch(reloadPortfolio());
};

/**
 * Sends how the participant wants to take part, and gives what to tell them when it was not taken. What
 * it changes is loaded again, also when they have left in the meantime.
 */
export const submitEnrolment =
  (
    slice: RequestReducer<boolean>,
    links: readonly ServerLink[] | undefined,
    rel: string,
    body: object,
  ): AppThunk<Promise<string | undefined>> =>
  async dispatch => {
    let refusal: string | undefined = strings.error_generic;
    await dispatch(
      loadRequest(
        slice,
        async launchData => {
          refusal = await sendEnrolment(launchData, links, rel, body);
          if (refusal) {
            throw new Error(refusal);
          }
          dispatch(reloadAfterEnrolment());
          return true;
        },
        'afresh',
      ),
    );
    return refusal;
  };
