import { createReadStream, statSync } from 'node:fs';
import {
  createServer,
  type IncomingMessage,
  type RequestListener,
  type Server,
  type ServerResponse,
} from 'node:http';
import path from 'node:path';

const TYPES: Readonly<Record<string, string>> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
};

/** Sends the file of that address out of a folder; false when there is none. */
export const sendFile = (folder: string, url: string, response: ServerResponse): boolean => {
  const { pathname } = new URL(url, 'http://localhost');
  const file = path.join(folder, path.normalize(pathname));
  if (!statSync(file, { throwIfNoEntry: false })?.isFile()) {
    return false;
  }
  const type = TYPES[path.extname(file)] ?? 'application/octet-stream';
  response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'no-cache' });
  createReadStream(file).pipe(response);
  return true;
};

export const sendNotFound = (response: ServerResponse): void => {
  response.writeHead(404).end();
};

type Service = { handle: (request: IncomingMessage, response: ServerResponse) => boolean };

/**
 * The practice service and, at every other address, the page. Below `/w/<id>/` both are there once
 * more, with data of their own.
 */
export const createPageServer = (
  service: () => Service | undefined,
  page: RequestListener,
): Server =>
  // The address of a page can hold all start-up properties.
  createServer({ maxHeaderSize: 128 * 1024 }, (request, response) => {
    if (!service()?.handle(request, response)) {
      request.url = request.url?.replace(/^\/w\/[\w-]+(?=\/)/, '');
      page(request, response);
    }
  });
