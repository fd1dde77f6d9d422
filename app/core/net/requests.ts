import { strings } from '../i18n/strings';
import { log } from '../log';
import type { OvPtpLaunchData } from '../session/launchData';
import {
  canSendAgain,
  endExpiredSession,
  getHeldJwt,
  getValidJwt,
  JWT_RENEWAL_URL,
} from './accessToken';
import { getDeviceHeaders } from './deviceHeaders';
import { fetchInTime } from './fetchInTime';

/** Response modes: which answers a request completes with. */
export const THROW_NON_200_ERRORS = 'THROW_NON_200_ERRORS';
export const USE_LEGACY_RESPONSE_CONVERTOR = 'USE_LEGACY_RESPONSE_CONVERTOR';
export const DO_NOT_CONVERT_RESPONSE = 'DO_NOT_CONVERT_RESPONSE';

export type ResponseMode =
  | typeof THROW_NON_200_ERRORS
  | typeof USE_LEGACY_RESPONSE_CONVERTOR
  | typeof DO_NOT_CONVERT_RESPONSE;

/** The service answered and refused; the answer's body is still to be read. */
interface UnsuccessfulResponse {
  readonly type: 'UNSUCCESSFUL_RESPONSE';
  readonly message: string;
  readonly response: Response;
}

/** What a failed request throws. */
export type RequestFailure =
  | { readonly type: 'FAILED_TO_FETCH' | 'OUTCOME_UNKNOWN' }
  | UnsuccessfulResponse
  | Error;

/** Tells a refusal, whose answer can be read, from every other failure that a `catch` may meet. */
export const isUnsuccessfulResponse = (failure: unknown): failure is UnsuccessfulResponse =>
  typeof failure === 'object' &&
  failure !== null &&
  'type' in failure &&
  failure.type === 'UNSUCCESSFUL_RESPONSE';

/**
 * Whether the service may have done what it was asked for, although its answer never came: the line
 * broke, or something on the way answered in its place. Whoever is told of a failure does it again.
 */
export const isOutcomeUnknown = (failure: unknown): boolean =>
  typeof failure === 'object' &&
  failure !== null &&
  'type' in failure &&
  failure.type === 'OUTCOME_UNKNOWN';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

interface RequestDescription {
  readonly launchData: OvPtpLaunchData;
  readonly method: Method;
  readonly path: string;
  readonly body?: unknown;
  readonly isForm?: boolean;
  readonly mode: ResponseMode;
  readonly employeeId: string;
  readonly logoutOn401?: boolean;
}

const fieldText = (value: unknown): string => {
  if (value === undefined || value === null) {
    return '';
  }
  if (typeof value === 'boolean') {
    return value ? '1' : '0';
  }
  return typeof value === 'string' ? value : JSON.stringify(value);
};

const encodeForm = (fields: object): string =>
  Object.entries(fields)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(fieldText(value))}`)
    .join('&');

const contentType = ({ isForm, method }: RequestDescription): string => {
  if (isForm) {
    return 'application/x-www-form-urlencoded';
  }
  return method === 'PATCH' ? 'application/json-patch+json' : 'application/json';
};

const failureText = (status: number): string =>
  status === 500 ? strings.error_500 : strings.error_network;

/** The answer when it is a success; else it fails with the answer. */
export const requireSuccess = (response: Response): Response => {
  if (!response.ok) {
    const failure: RequestFailure = {
      type: 'UNSUCCESSFUL_RESPONSE',
      message: failureText(response.status),
      response,
    };
    throw failure;
  }
  return response;
};

const convertResponse = (response: Response, mode: ResponseMode): Response => {
  const passes =
    mode === DO_NOT_CONVERT_RESPONSE ||
    (mode === USE_LEGACY_RESPONSE_CONVERTOR && response.status === 422);
  return passes ? response : requireSuccess(response);
};

const failedToFetch = (cause: unknown): never => {
  log('The service cannot be reached', cause);
  const failure: RequestFailure = { type: 'FAILED_TO_FETCH' };
  throw failure;
};

export const throwOutcomeUnknown = (cause: unknown): never => {
  log('Nobody knows what the service has done', cause);
  const failure: RequestFailure = { type: 'OUTCOME_UNKNOWN' };
  throw failure;
};

/** A gateway speaks for itself with these, and whatever else stands on the way with a page. */
const requireOwnAnswer = async (response: Response): Promise<void> => {
  const body = await response.clone().text().catch(throwOutcomeUnknown);
  // Some services call their JSON a page, too.
  const isPage =
    /^\s*</.test(body) ||
    (/^\s*[^\s{[]/.test(body) && !!response.headers.get('Content-Type')?.includes('html'));
  if (isPage || response.status === 502 || response.status === 504) {
    throwOutcomeUnknown(response.status);
  }
};

const jwtRequest = async (description: RequestDescription): Promise<Response> => {
  const { launchData, method, path, body, isForm, mode, employeeId } = description;
  const held = getHeldJwt(launchData);
  const isTokenExchange = path === JWT_RENEWAL_URL;
  const isReading = method === 'GET';
  const url = launchData.apiBaseUrl + path;
  const headers = {
    Accept: 'application/json',
    'Content-Type': contentType(description),
    ...(await getDeviceHeaders(isTokenExchange)),
  };
  const send = async () => {
    const token = await getValidJwt(launchData, employeeId, held).catch(failedToFetch);
    const response = await fetchInTime(url, {
      method,
      headers: { ...headers, Authorization: `Bearer ${token}` },
      body: body ? (isForm ? encodeForm(body) : JSON.stringify(body)) : undefined,
    }).catch(isReading ? failedToFetch : throwOutcomeUnknown);
    return { token, response };
  };

  let { token, response } = await send();
  if (response.status === 401 && description.logoutOn401 !== false) {
    // The body of an exchange names the refused token itself.
    if (!isTokenExchange && (await canSendAgain(held, token))) {
      ({ token, response } = await send());
    }
    if (response.status === 401) {
      endExpiredSession(held, token);
      throw new Error(`Unauthorized access to resource: ${url}`);
    }
  }
  if (!isReading) {
    await requireOwnAnswer(response);
  }
  return convertResponse(response, mode);
};

export const jwtGet = (
  launchData: OvPtpLaunchData,
  path: string,
  mode: ResponseMode = THROW_NON_200_ERRORS,
  employeeId = '',
): Promise<Response> => jwtRequest({ launchData, method: 'GET', path, mode, employeeId });

export const jwtPost = (
  launchData: OvPtpLaunchData,
  path: string,
  body?: unknown,
  mode: ResponseMode = THROW_NON_200_ERRORS,
  employeeId = '',
  logoutOn401 = true,
): Promise<Response> =>
  jwtRequest({ launchData, method: 'POST', path, body, mode, employeeId, logoutOn401 });

const requestWithBody =
  (method: Method, isForm: boolean) =>
  (
    launchData: OvPtpLaunchData,
    path: string,
    body?: unknown,
    mode: ResponseMode = THROW_NON_200_ERRORS,
    employeeId = '',
  ): Promise<Response> =>
    jwtRequest({ launchData, method, path, body, isForm, mode, employeeId });

export const jwtPut = requestWithBody('PUT', false);
export const jwtPatch = requestWithBody('PATCH', false);
export const jwtDelete = requestWithBody('DELETE', false);
export const jwtFormPost = requestWithBody('POST', true);
export const jwtFormPut = requestWithBody('PUT', true);

interface ParsedJsonResponse<Json> {
  readonly status: number;
  readonly ok: boolean;
  readonly json: Json;
}

/** Fields in which null says something, with what it says. */
type NullMeanings = ReadonlyMap<string, unknown>;

const DECIMAL = /^-?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** Money whose amount is no number; one such would take the page on which it is rounded. */
const isNoMoney = (value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  'currency' in value &&
  'amount' in value &&
  typeof value.amount === 'string' &&
  value.amount !== '' &&
  !DECIMAL.test(value.amount);

const leaveOutNulls =
  (nullMeanings?: NullMeanings) =>
  (key: string, value: unknown): unknown => {
    if (Array.isArray(value)) {
      return value.filter(() => true);
    }
    return isNoMoney(value) ? undefined : (value ?? nullMeanings?.get(key));
  };

/**
 * The record of an answer, tidied for showing: where the service writes null, or money without a
 * number, a field is missing and a list has no such row. Fails when the body is not JSON, or holds
 * no record. What goes back to the service is read by `parseJson`.
 */
export const readRecord = async <Json = unknown>(
  response: Response,
  nullMeanings?: NullMeanings,
): Promise<Json> => {
  const record = JSON.parse(await response.text(), leaveOutNulls(nullMeanings));
  if (record === undefined) {
    throw new Error('The answer holds no record');
  }
  return record;
};

/** The same for a record that is kept as it came, since it goes back. */
export const withoutNulls = <Json>(record: object): Json =>
  JSON.parse(JSON.stringify(record), leaveOutNulls());

/** Asks for a record or a list that is shown. A refusal is none, and fails. */
export const getRecord = async <Json>(
  launchData: OvPtpLaunchData,
  path: string,
  nullMeanings?: NullMeanings,
): Promise<Json> => readRecord(await jwtGet(launchData, path), nullMeanings);

/**
 * The record, where these of its fields hold lists, or nothing. Anything else is a failure: whoever
 * took it for an empty list would tell somebody that they have nothing.
 */
export const requireLists = <Json extends object>(
  record: Json,
  ...fields: readonly (keyof Json)[]
): Json => {
  if (fields.some(field => record[field] !== undefined && !Array.isArray(record[field]))) {
    throw new Error('The answer holds no list');
  }
  return record;
};

/** The answer as it came, with its status. Fails when the body is not JSON. */
export const parseJson = async <Json = unknown>(
  response: Response,
): Promise<ParsedJsonResponse<Json>> => ({
  status: response.status,
  ok: response.ok,
  json: await response.json(),
});
