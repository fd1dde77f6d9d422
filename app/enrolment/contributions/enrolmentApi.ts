import {
  pathSegment,
  restParticipantRequest,
  type ServerLink,
} from '../../core/net/participantApi';
import {
  DO_NOT_CONVERT_RESPONSE,
  getRecord,
  readRecord,
  requireSuccess,
} from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { RefusedChange } from '../../core/store/submitChange';
import { isNumberPresent } from '../../core/values/numbers';
import { isObjectPresent, isStringPresent } from '../../core/values/valueTests';
import type { OfferingRouteProps } from '../enrolmentRoutes';

/** A page of the company, to be read before anything is chosen. */
export interface EnrolmentTemplate {
  readonly templateName?: string;
  readonly templateData?: { readonly contents?: string };
}

/** A change that is offered counts by being there, also without its date. */
const NULL_MEANINGS = new Map([['changeEffectiveDate', '']]);

/** What a plan offers and asks of who takes part in it, for one of its offerings or as a whole. */
export const getEnrolmentOverview = async <Overview extends object>(
  launchData: OvPtpLaunchData,
  { savingsPlanId, offeringSubscriptionId }: Partial<OfferingRouteProps> = {},
): Promise<Overview> => {
  const plan = `rest/participant/v2/savings-plans/${pathSegment(savingsPlanId ?? '')}`;
  const path = isNumberPresent(offeringSubscriptionId)
    ? `${plan}/offerings/${pathSegment(offeringSubscriptionId)}`
    : plan;
  const { data } = await getRecord<{ readonly data?: Overview }>(launchData, path, NULL_MEANINGS);
  if (!isObjectPresent(data)) {
    throw new Error('The plan is not described');
  }
  return data;
};

/** Follows the link that the plan offers for it; without one nothing is sent. */
export const sendEnrolment = async (
  launchData: OvPtpLaunchData,
  links: readonly ServerLink[] | undefined,
  rel: string,
  body: object,
): Promise<undefined> => {
  const link = links?.find(offered => offered.rel === rel);
  if (!link) {
    throw new RefusedChange();
  }
  const response = await restParticipantRequest(launchData, link, body, DO_NOT_CONVERT_RESPONSE);
  if (response.status !== 422) {
    requireSuccess(response);
    return undefined;
  }
  const { message } = await readRecord<{ readonly message?: string }>(response);
  throw new RefusedChange(isStringPresent(message) ? message : undefined);
};
