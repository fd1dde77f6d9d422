import { jwtGet } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';

/** Answers with a `SavingsPlansAnswer`. */
export const getSavingsPlansRequest = (launchData: OvPtpLaunchData): Promise<Response> =>
  jwtGet(launchData, 'rest/participant/v2/savings-plans');
