import type { ServerLink } from '../../core/net/participantApi';
import { loadRequest } from '../../core/store/loadRequest';
import type { RequestReducer } from '../../core/store/requestReducer';
import { reasonOf, RefusedChange, submitChange } from '../../core/store/submitChange';
import type { AppThunk } from '../../core/store/types';
import { getDashboardData } from '../../dashboard/dashboardActions';
import { reloadDashboard, reloadPortfolio } from '../../transactions/loadAfterTransaction';
import { getSavingsPlans } from '../savingsPlansActions';
import { sendEnrolment } from './enrolmentApi';

/** Sends how the participant wants to take part, and gives what to tell them when it was not taken. */
export const submitEnrolment =
  (
    slice: RequestReducer<boolean>,
    links: readonly ServerLink[] | undefined,
    rel: string,
    body: object,
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const submission = submitChange<string | undefined>({
      send: async launchData => {
        const refusal = await sendEnrolment(launchData, links, rel, body);
        if (refusal) {
          throw new RefusedChange(refusal);
        }
        return undefined;
      },
      // The tasks of the home tab are also what the transactions tab offers.
      loadAfterwards: [reloadDashboard, getDashboardData, getSavingsPlans, reloadPortfolio],
      onFailure: reasonOf,
    })(dispatch, getState);
    await dispatch(loadRequest(slice, async () => (await submission) === undefined, 'afresh'));
    return submission;
  };
