import { NativeHybridUtil } from '../host/hostModules';
import type { OvPtpLaunchData } from '../session/launchData';
import { logout } from '../session/logout';
import { getSession, setSession } from '../session/sessionInForce';
import { getDeviceHeaders } from './deviceHeaders';
import { fetchInTime } from './fetchInTime';
import type { RequestFailure } from './requests';

export const JWT_RENEWAL_URL = 'rest/participant/v4/auth/tokens';
export const ACCESS_TOKEN_AUTH_TYPE = 'ACCESS_TOKEN';
export const VERIFY_OTP_AUTH_TYPE = 'VERIFY_OTP';

/** A token counts as expired this long before the service ends it. */
const SAFETY_SECONDS = 60;

/**
 * An access token and its end in unix seconds. A newer one for the same account changes the record
 * that it came from; a new session or another account comes in a record of its own. So whatever
 * began with an older record goes on with that one, and can neither replace the token in force nor
 * end its session.
 */
interface HeldJwt {
  /** None while nobody is signed in. */
  readonly session: symbol | undefined;
  token: string;
  expiry: number;
  /** Those under way. An exchange begins a new set: what it grants outlives their answers. */
  renewals: Set<Promise<void>>;
}

const hold = (session: symbol | undefined, token: string, expiry: number): HeldJwt => ({
  session,
  token,
  expiry,
  renewals: new Set(),
});

let inForce = hold(undefined, '', 0);

let isOver = false;

/** From the end of a session to the beginning of the next one: nobody is there to be told anything. */
export const isSessionOver = (): boolean => isOver;

const now = () => Math.floor(Date.now() / 1000);

const isExpired = ({ expiry }: HeldJwt) => expiry <= now();

/** Begins a session with the host's token, which ends at the given unix second. */
export const setJwt = (token: string, expiryText: string, session: symbol): void => {
  inForce = hold(session, token, Number.parseInt(expiryText, 10));
  isOver = false;
  setSession(session);
};

/** From now on nothing is asked of the service until the next session begins. */
export const forgetJwt = (): void => {
  inForce = hold(undefined, '', 0);
  isOver = true;
  setSession(undefined);
};

export const getJwt = (): string => inForce.token;

export const isJwtExpired = (): boolean => isExpired(inForce);

const requireSession = (session: symbol | undefined): void => {
  if (session === undefined || session !== getSession()) {
    throw new Error('The session has ended');
  }
};

/**
 * What a request notes when it begins. Work that goes on after its session begins none: it would be
 * done in the name of whoever has signed in since.
 */
export const getHeldJwt = ({ session }: OvPtpLaunchData): HeldJwt => {
  requireSession(session);
  return inForce;
};

/** Ends the session as expired, unless it goes on with a newer token, or another one has begun. */
export const endExpiredSession = (held: HeldJwt, refusedToken: string): void => {
  if (held === inForce && held.token === refusedToken) {
    isOver = true;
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

/** It lives from the question at the latest: the phone may have slept before it read the answer. */
const expiryOf = ({ expiresIn }: TokenAnswer, askedAt: number): number =>
  askedAt + expiresIn - SAFETY_SECONDS;

/** The host goes on with the same token. */
const replaceToken = (held: HeldJwt, answer: TokenAnswer, askedAt: number): void => {
  held.token = answer.accessToken;
  held.expiry = expiryOf(answer, askedAt);
  if (held === inForce) {
    NativeHybridUtil.updateAccessToken(answer.accessToken, answer.expiresIn);
  }
};

const refused: RequestFailure = { type: 'FAILED_TO_FETCH' };

const askForRenewal = async (
  held: HeldJwt,
  { apiBaseUrl, loginResult }: OvPtpLaunchData,
  employeeId: string,
): Promise<void> => {
  const { renewals } = held;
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
  const askedAt = now();
  const response = await fetchInTime(apiBaseUrl + JWT_RENEWAL_URL, {
    method: 'POST',
    headers,
    body,
  });
  if (response.status !== 200) {
    throw refused;
  }
  const answer = readTokenAnswer(await response.json());
  if (renewals === held.renewals) {
    replaceToken(held, answer, askedAt);
  }
};

/** Whether the token is another one once the renewals under way have ended. */
const isReplaced = async (held: HeldJwt, token: string): Promise<boolean> => {
  await Promise.allSettled(held.renewals);
  return held.token !== token;
};

const renew = async (
  held: HeldJwt,
  launchData: OvPtpLaunchData,
  employeeId: string,
): Promise<void> => {
  const { session, token, renewals } = held;
  requireSession(session);
  const renewal = askForRenewal(held, launchData, employeeId);
  renewals.add(renewal);
  try {
    await renewal;
  } catch (failure) {
    // One that another request began at the same time may have had more luck.
    if (!(await isReplaced(held, token)) && failure === refused) {
      endExpiredSession(held, token);
    }
    throw failure;
  } finally {
    renewals.delete(renewal);
  }
};

/**
 * Gives a new token, which knows what has changed at the service until now. What was changed there
 * stays changed, so a broken line gets a second chance.
 */
export const renewJwt = async (launchData: OvPtpLaunchData, employeeId = ''): Promise<string> => {
  const held = getHeldJwt(launchData);
  await Promise.allSettled(held.renewals);
  await renew(held, launchData, employeeId).catch((failure: unknown) => {
    if (failure === refused) {
      throw failure;
    }
    return renew(held, launchData, employeeId);
  });
  return held.token;
};

/**
 * A token that has not expired: the one held, renewed if need be. Requests that find it expired at
 * the same time renew it each for itself; the token that comes last stays.
 */
export const getValidJwt = async (
  launchData: OvPtpLaunchData,
  employeeId = '',
  held = getHeldJwt(launchData),
): Promise<string> => {
  const { token } = held;
  if (isExpired(held)) {
    try {
      await renew(held, launchData, employeeId);
    } catch (failure) {
      if (held.token === token) {
        throw failure;
      }
    }
  }
  return held.token;
};

/** Whether a request whose token was refused can go on with a newer one. */
export const canSendAgain = async (held: HeldJwt, refusedToken: string): Promise<boolean> =>
  (await isReplaced(held, refusedToken)) || isExpired(held);

interface TokenExchange<Answer> {
  /** Sends the request. Most name the token in force in their body, too. */
  readonly ask: (accessToken: string) => Promise<Answer>;
  /** Where an answer that passed holds the new token; absent for one that did not pass. */
  readonly findGrant: (answer: Answer) => unknown;
  /** The host then keeps the token of the account that signed in. */
  readonly isForOtherAccount?: boolean;
}

/**
 * Exchanges the token in force for a new one, and gives the answer: to another account, or to the
 * same one after the participant has proved or accepted something. A refusal leaves the token as it
 * is. An answer that passed but holds no token fails.
 */
export const exchangeToken = async <Answer>(
  launchData: OvPtpLaunchData,
  { ask, findGrant, isForOtherAccount = false }: TokenExchange<Answer>,
): Promise<Answer> => {
  const held = getHeldJwt(launchData);
  const token = await getValidJwt(launchData, '', held);
  const askedAt = now();
  const answer = await ask(token);
  const grant = findGrant(answer);
  if (grant === undefined) {
    return answer;
  }
  const tokenAnswer = readTokenAnswer(grant);
  if (!isForOtherAccount) {
    held.renewals = new Set();
    replaceToken(held, tokenAnswer, askedAt);
  } else if (held === inForce) {
    inForce = hold(held.session, tokenAnswer.accessToken, expiryOf(tokenAnswer, askedAt));
  }
  return answer;
};

/** A document that a web view loads by itself, with the token as it stands. */
export const ovWebViewSource = (launchData: OvPtpLaunchData, path: string) => ({
  uri: launchData.apiBaseUrl + path,
  headers: { Authorization: `Bearer ${getHeldJwt(launchData).token}` },
});
