import type { OvPtpLaunchData } from '../session/launchData';
import {
  jwtDelete,
  jwtFormPost,
  jwtFormPut,
  jwtGet,
  jwtPatch,
  jwtPost,
  jwtPut,
  type ResponseMode,
  USE_LEGACY_RESPONSE_CONVERTOR,
} from './requests';

export const HTTP_METHOD_GET = 'GET';
export const HTTP_METHOD_POST = 'POST';
export const HTTP_METHOD_PUT = 'PUT';
export const HTTP_METHOD_DELETE = 'DELETE';
export const HTTP_METHOD_PATCH = 'PATCH';

/** A request that the service offers in an answer, or that a feature describes the same way. */
export interface ServerLink {
  readonly rel: string;
  /** The method, in capitals. */
  readonly type: string;
  /** The path below the participant's part of the service, with its leading slash. */
  readonly uri: string;
}

/** A key as one part of a path, so that no value can lead elsewhere. */
export const pathSegment = (key: string | number): string => {
  const segment = encodeURIComponent(key);
  if (segment === '' || segment === '.' || segment === '..') {
    throw new Error(`Not a key: "${segment}"`);
  }
  return segment;
};

export const restParticipantRequest = async (
  launchData: OvPtpLaunchData,
  link: Pick<ServerLink, 'type' | 'uri'>,
  body?: unknown,
  mode?: ResponseMode,
): Promise<Response> => {
  const path = `rest/participant${link.uri}`;
  switch (link.type) {
    case HTTP_METHOD_GET:
      return jwtGet(launchData, path, mode);
    case HTTP_METHOD_POST:
      return jwtPost(launchData, path, body || {}, mode);
    case HTTP_METHOD_PUT:
      return jwtPut(launchData, path, body || {}, mode);
    case HTTP_METHOD_DELETE:
      return jwtDelete(launchData, path, body || {}, mode);
    case HTTP_METHOD_PATCH:
      return jwtPatch(launchData, path, body || {}, mode);
    default:
      throw new Error('Unrecognized HTTP method');
  }
};

/**
 * Reads what a workflow needs to go on. Like the writing requests below it also completes with an
 * answer 422, whose body tells the participant why the workflow cannot.
 */
export const ovGetWorkflowRequest = (
  launchData: OvPtpLaunchData,
  path: string,
): Promise<Response> => jwtGet(launchData, path, USE_LEGACY_RESPONSE_CONVERTOR);

export const ovPostJsonRequest = (
  launchData: OvPtpLaunchData,
  path: string,
  body?: unknown,
): Promise<Response> => jwtPost(launchData, path, body, USE_LEGACY_RESPONSE_CONVERTOR);

export const ovPostFormRequest = (
  launchData: OvPtpLaunchData,
  path: string,
  params?: object,
): Promise<Response> => jwtFormPost(launchData, path, params, USE_LEGACY_RESPONSE_CONVERTOR);

export const ovPutRequest = (
  launchData: OvPtpLaunchData,
  path: string,
  params?: object,
): Promise<Response> => jwtFormPut(launchData, path, params, USE_LEGACY_RESPONSE_CONVERTOR);

export const ovDeleteRequest = (launchData: OvPtpLaunchData, path: string): Promise<Response> =>
  jwtDelete(launchData, path, undefined, USE_LEGACY_RESPONSE_CONVERTOR);
