import { exchangeToken, JWT_RENEWAL_URL } from '../core/net/accessToken';
import { DO_NOT_CONVERT_RESPONSE, jwtGet, jwtPost, readRecord } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import type { LoginRequirement } from '../core/session/loginResult';
import { isArrayEmpty, isObjectEmpty, isStringNullOrEmpty } from '../core/values/valueTests';

/** What the service says to what the participant proved or decided. */
export interface RequirementAnswer {
  readonly hasPassed: boolean;
  readonly code?: string;
  /** What the sign-in still lacks. */
  readonly loginRequirements?: readonly LoginRequirement[];
}

/** Only an answer that passed brings a new token; a refusal may come with status 200, or with 401. */
export const meetLoginRequirement = (
  launchData: OvPtpLaunchData,
  bodyFor: (accessToken: string) => object,
): Promise<RequirementAnswer> =>
  exchangeToken<RequirementAnswer>(launchData, {
    ask: async accessToken => {
      const response = await jwtPost(
        launchData,
        JWT_RENEWAL_URL,
        bodyFor(accessToken),
        DO_NOT_CONVERT_RESPONSE,
        '',
        false,
      );
      const answer = await readRecord<Omit<RequirementAnswer, 'hasPassed'>>(response);
      const hasPassed =
        response.status === 200 && !isObjectEmpty(answer) && isStringNullOrEmpty(answer.code);
      return { ...answer, hasPassed };
    },
    findGrant: answer => (answer.hasPassed ? answer : undefined),
  });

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
