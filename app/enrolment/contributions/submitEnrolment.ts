import type { ServerLink } from '../../core/net/participantApi';
import { requireLaunchData } from '../../core/session/launchSlice';
import { loadAfter } from '../../core/store/loadAfter';
import type { RequestReducer } from '../../core/store/requestReducer';
import { reasonOf, RefusedChange, submitChange } from '../../core/store/submitChange';
import type { AppThunk } from '../../core/store/types';
import type { OfferingRouteProps } from '../enrolmentRoutes';
import { getEnrolmentOverview, sendEnrolment } from './enrolmentApi';

interface Offer {
  readonly links?: readonly ServerLink[];
}

export interface EnrolmentRefusal {
  readonly reason: string;
  /** The plan is not what the pages were about any more: they begin anew. */
  readonly hasPlanChanged: boolean;
}

/** Sends how the participant wants to take part, and gives why it was not taken. */
export const submitEnrolment =
  (
    slice: RequestReducer<boolean>,
    offer: Offer,
    rel: string,
    body: object,
    opened: OfferingRouteProps | undefined,
  ): AppThunk<Promise<EnrolmentRefusal | undefined>> =>
  async (dispatch, getState) => {
    const hasPlanChanged = async () => {
      try {
        const launchData = requireLaunchData(getState());
        const now = opened && (await getEnrolmentOverview<Offer>(launchData, opened));
        return !!now && JSON.stringify(now) !== JSON.stringify(offer);
      } catch {
        return false;
      }
    };
    const reason = await dispatch(
      submitChange<string | undefined>({
        slice,
        send: async launchData => {
          const refusal = await sendEnrolment(launchData, offer.links, rel, body);
          if (refusal) {
            throw new RefusedChange(refusal);
          }
          return undefined;
        },
        loadAfterwards: loadAfter('ENROLMENT'),
        onFailure: reasonOf,
      }),
    );
    return reason === undefined ? undefined : { reason, hasPlanChanged: await hasPlanChanged() };
  };
