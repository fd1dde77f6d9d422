import { exchangeToken } from '../core/net/accessToken';
import { DO_NOT_CONVERT_RESPONSE, jwtGet, readRecord } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import { isArrayEmpty } from '../core/values/valueTests';

interface LoginRequirementsResponse {
  /** What is still asked of the participant; only whether there is anything counts. */
  readonly data?: readonly unknown[];
  readonly accessToken?: unknown;
}

/**
 * Whether anything is still asked of the participant after a decision of theirs. If not, the session
 * goes on with the token that the answer holds.
 */
export const getHasLoginRequirements = async (launchData: OvPtpLaunchData): Promise<boolean> => {
  const { data } = await exchangeToken<LoginRequirementsResponse>(launchData, {
    ask: async () =>
      readRecord(
        await jwtGet(
          launchData,
          'rest/participant/v2/auth/login-requirements',
          DO_NOT_CONVERT_RESPONSE,
        ),
      ),
    findGrant: answer => (isArrayEmpty(answer.data) ? (answer.accessToken ?? null) : undefined),
  });
  return !isArrayEmpty(data);
};
