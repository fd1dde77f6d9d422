/*
 * Turns raw Node requests into a target, a text and a parsed body, and writes an Answer back with
 * headers that forbid caching.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Answer } from './routes';

export type Target = {
  readonly worldId: string;
  readonly basePath: string;
  readonly path: string;
  readonly query: URLSearchParams;
};

/** `/w/<id>/rest/…` belongs to the world <id>, `/rest/…` to the common one. */
export const readTarget = (url = '/'): Target => {
  const [rawPath = '', rawQuery = ''] = url.split('?', 2);
  // Runs of slashes become one and the leading one goes: //w//abc/rest/x gives w/abc/rest/x.
  const path = rawPath.replace(/\/+/g, '/').slice(1);
  // Without a match the defaults apply: no world, and the whole path as the rest.
  const [, worldId = '', rest = path] = /^w\/([\w-]+)\/(.*)$/.exec(path) ?? [];
  return {
    worldId,
    basePath: worldId ? `/w/${worldId}/` : '/',
    path: rest,
    query: new URLSearchParams(rawQuery),
  };
};

export const parseBody = (text: string, isForm: boolean): unknown => {
  if (!text) {
    return undefined;
  }
  if (isForm) {
    return Object.fromEntries(new URLSearchParams(text));
  }
  // Text that is not JSON is handed on as it came, so callers may get a string instead of an
  // object.
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

export const readText = async (request: IncomingMessage): Promise<string> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) {
    // Chunks are joined before decoding, since a character of several bytes may be split between
    // two.
    chunks.push(Buffer.from(chunk));
  }
  return Buffer.concat(chunks).toString('utf8');
};

// Pages of another origin may call too: the app's page and the service can run on two ports.
export const CORS_HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
  'Access-Control-Expose-Headers': 'Content-Disposition',
};

/**
 * Without a fileName the spread adds nothing, and the answer is not offered as a download.
 */
export const send = (response: ServerResponse, { status, type, body, fileName }: Answer): void => {
  response.writeHead(status, {
    ...CORS_HEADERS,
    'Content-Type': type,
    'Cache-Control': 'no-store',
    ...(fileName && { 'Content-Disposition': `attachment; filename="${fileName}"` }),
  });
  response.end(body);
};
