import { NativeHybridUtil } from '../host/hostModules';
import type { OvPtpLaunchData } from '../session/launchData';
import { logout } from '../session/logout';
import { getDeviceHeaders } from './deviceHeaders';
import type { RequestFailure } from './requests';

export const JWT_RENEWAL_URL = 'rest/participant/v4/auth/tokens';
export const ACCESS_TOKEN_AUTH_TYPE = 'ACCESS_TOKEN';
export const VERIFY_OTP_AUTH_TYPE = 'VERIFY_OTP';

/** A token counts as expired this long before the service ends it. */
const SAFETY_SECONDS = 60;

/**
 * An access token and its end in unix seconds. A renewal changes the record that it began with; a
 * token of another origin (a new session, another account) comes in a record of its own. So whatever
 * began with an older record goes on with that one, and can neither replace the token in force nor
 * end its session.
 */
export interface HeldJwt {
  token: string;
  expiry: number;
}

let inForce: HeldJwt = { token: '', expiry: 0 };

const now = () => Math.floor(Date.now() / 1000);

const isExpired = ({ expiry }: HeldJwt) => expiry <= now();

/** Begins a session with the host's token, which ends at the given unix second. */
export const setJwt = (token: string, expiryText: string): void => {
  inForce = { token, expiry: Number.parseInt(expiryText, 10) };
};

export const getJwt = (): string => inForce.token;

export const isJwtExpired = (): boolean => isExpired(inForce);

/** Whoever asks for a new token notes this before asking, and hands it in with the answer. */
export const getHeldJwt = (): HeldJwt => inForce;

/** Ends the session as expired, unless another one has begun since. */
export const endExpiredSession = (held: HeldJwt): void => {
  if (held === inForce) {
    logout(true);
  }
};

interface TokenAnswer {
  readonly accessToken: string;
  /** The seconds that the token lives. */
  readonly expiresIn: number;
}

const isTokenAnswer = (answer: unknown): answer is TokenAnswer =>
  typeof answer === 'object' &&
  answer !== null &&
  'accessToken' in answer &&
  typeof answer.accessToken === 'string' &&
  answer.accessToken !== '' &&
  'expiresIn' in answer &&
  typeof answer.expiresIn === 'number';

const readTokenAnswer = (answer: unknown): TokenAnswer => {
  if (!isTokenAnswer(answer)) {
    throw new Error('The answer holds no access token');
  }
  return answer;
};

const toHeldJwt = ({ accessToken, expiresIn }: TokenAnswer): HeldJwt => ({
  token: accessToken,
  expiry: now() + expiresIn - SAFETY_SECONDS,
});

/**
 * Takes over the token of a successful answer without telling the host; fails when it holds none.
 * An answer to a request that began under another token than the one now in force changes nothing.
 */
export const setJwtFromAnswer = (answer: unknown, heldAtRequest: HeldJwt): void => {
  const tokenAnswer = readTokenAnswer(answer);
  if (heldAtRequest === inForce) {
    inForce = toHeldJwt(tokenAnswer);
  }
};

/** The same for a token that the host is to go on with too. */
export const setJwtFromRenewalResponseJson = (answer: unknown, heldAtRequest: HeldJwt): void => {
  const { accessToken, expiresIn } = readTokenAnswer(answer);
  if (heldAtRequest === inForce) {
    inForce = toHeldJwt({ accessToken, expiresIn });
    NativeHybridUtil.updateAccessToken(accessToken, expiresIn);
  }
};

const renew = async (
  held: HeldJwt,
  { apiBaseUrl, loginResult }: OvPtpLaunchData,
  employeeId: string,
): Promise<string> => {
  const body = JSON.stringify({
    authType: ACCESS_TOKEN_AUTH_TYPE,
    accessToken: held.token,
    locale: loginResult.supportedDialect,
    employeeId: employeeId === '' ? undefined : Number.parseInt(employeeId, 10),
  });
  const headers = {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    ...(await getDeviceHeaders(true)),
  };
  const response = await fetch(apiBaseUrl + JWT_RENEWAL_URL, { method: 'POST', headers, body });
  if (response.status !== 200) {
    endExpiredSession(held);
    const failure: RequestFailure = { type: 'FAILED_TO_FETCH' };
    throw failure;
  }
  const answer = readTokenAnswer(await response.json());
  Object.assign(held, toHeldJwt(answer));
  if (held === inForce) {
    NativeHybridUtil.updateAccessToken(answer.accessToken, answer.expiresIn);
  }
  return answer.accessToken;
};

/**
 * Renews the token in force and gives the new one. Requests that find it expired at the same time
 * renew it each for itself; the token that comes last stays.
 */
export const renewJwt = (launchData: OvPtpLaunchData, employeeId = ''): Promise<string> =>
  renew(inForce, launchData, employeeId);

/** A token that has not expired: the one held, renewed if need be. */
export const getValidJwt = async (
  launchData: OvPtpLaunchData,
  employeeId = '',
  held = inForce,
): Promise<string> => (isExpired(held) ? renew(held, launchData, employeeId) : held.token);

/** A document that a web view loads by itself, with the token as it stands. */
export const ovWebViewSource = ({ apiBaseUrl }: OvPtpLaunchData, path: string) => ({
  uri: apiBaseUrl + path,
  headers: { Authorization: `Bearer ${getJwt()}` },
});
