import { existsSync } from 'node:fs';

import { createPracticeService } from '../../practice/service/server';
import { createPageServer, sendFile, sendNotFound } from '../../scripts/pageServer';
import { listenOnFree } from '../../scripts/ports';

const serveBuiltPage = async (): Promise<string> => {
  if (!existsSync('dist/web/index.html')) {
    throw new Error('dist/web holds no page to walk on; `npm test -- portfolio` builds it first.');
  }
  const service = createPracticeService();
  const server = createPageServer(
    () => service,
    (request, response) => {
      const url = request.url?.replace(/^\/(?=\?|$)/, '/index.html') ?? '';
      if (!sendFile('dist/web', url, response)) {
        sendNotFound(response);
      }
    },
  );
  const port = await listenOnFree(server);
  // The process ends with its last journey, not with the last open connection.
  server.unref();
  server.on('connection', socket => socket.unref());
  return `http://localhost:${port}/`;
};

let site: Promise<string> | undefined;

/** Address of the page in `dist/web` with a practice service, or of the one that `APP_URL` names. */
export const siteUrl = (): Promise<string> =>
  (site ??= process.env.APP_URL ? Promise.resolve(process.env.APP_URL) : serveBuiltPage());
