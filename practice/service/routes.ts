import type { IncomingHttpHeaders } from 'node:http';
import type { Session } from './tokens';
import type { Account, World } from './world';

export type Answer = {
  readonly status: number;
  readonly type: string;
  readonly body: string | Uint8Array;
  /** Under which the answer is to be kept. */
  readonly fileName?: string;
  /** How long the service needs for it. */
  readonly delayMs?: number;
};

/** One request, as the function that answers it sees it. */
type Call = {
  readonly world: World;
  readonly params: Readonly<Record<string, string>>;
  readonly query: URLSearchParams;
  readonly headers: IncomingHttpHeaders;
  /** The parsed JSON or form, or undefined when none was sent. */
  readonly body: unknown;
};

export type SignedInCall = Call & {
  readonly session: Session;
  /** The one account that the token opens. */
  readonly account: Account;
};

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/**
 * A path is written without the base URL; `:name` is any one segment, `:name?` one that may be missing.
 * Only open routes answer without a valid token.
 */
export type Route = { readonly method: Method; readonly path: string } & (
  | { readonly open: true; readonly answer: (call: Call) => Answer }
  | { readonly open?: false; readonly answer: (call: SignedInCall) => Answer }
);

export const json = (body: unknown, status = 200): Answer => ({
  status,
  type: 'application/json',
  body: JSON.stringify(body),
});

export const html = (body: string): Answer => ({
  status: 200,
  type: 'text/html; charset=utf-8',
  body,
});

export const file = (type: string, body: string | Uint8Array, fileName?: string): Answer => ({
  status: 200,
  type,
  body,
  fileName,
});

export const refusal = (status: number, code: string): Answer => json({ code }, status);

export const notFound = (): Answer => refusal(404, 'NOT_FOUND');

const matchPath = (pattern: string, path: string): Record<string, string> | undefined => {
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (given.length > wanted.length) {
    return undefined;
  }
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const segment = given[index];
    if (!part.startsWith(':')) {
      if (part !== segment) {
        return undefined;
      }
    } else if (segment) {
      params[part.replace(/[:?]/g, '')] = decodeURIComponent(segment);
    } else if (!part.endsWith('?')) {
      return undefined;
    }
  }
  return params;
};

/** The first route for the request, with the decoded parts of its path. */
export const findRoute = <R extends { readonly method: Method; readonly path: string }>(
  routes: readonly R[],
  method: string,
  path: string,
): { readonly route: R; readonly params: Record<string, string> } | undefined => {
  for (const route of routes) {
    const params = route.method === method ? matchPath(route.path, path) : undefined;
    if (params) {
      return { route, params };
    }
  }
  return undefined;
};
