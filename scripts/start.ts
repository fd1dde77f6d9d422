/**
 * The app in a browser, with live reload, and the practice service beside it.
 * `PORT` chooses the port; without it the first free one from 3000 on is taken.
 */
import { readFileSync, watch } from 'node:fs';
import { createServer } from 'node:http';
import path from 'node:path';
import { createConnectMiddleware } from 'metro';
import { bundlerConfig } from './bundler';
import { isUsable, listenOn, listenOnFree } from './ports';

const BUNDLE = '/practice/web/index.bundle?platform=web&dev=true&minify=false';
const SERVICE = path.resolve('practice/service');

type PracticeService = ReturnType<
  typeof import('../practice/service/server').createPracticeService
>;

const loadService = (): PracticeService => {
  Object.keys(require.cache)
    .filter(file => file.startsWith(SERVICE))
    .forEach(file => delete require.cache[file]);
  const { createPracticeService }: typeof import('../practice/service/server') = require(
    SERVICE + '/server',
  );
  return createPracticeService();
};

/** The service as it stands now: an edit replaces it, and a broken edit leaves the last one. */
const currentService = () => {
  let service: PracticeService | undefined;
  const reload = () => {
    try {
      service = loadService();
    } catch (error) {
      console.error('The practice service does not load:', error);
    }
  };
  reload();

  let timer: ReturnType<typeof setTimeout> | undefined;
  watch(SERVICE, { recursive: true }, () => {
    clearTimeout(timer);
    timer = setTimeout(reload, 200);
  });
  return () => service;
};

const start = async () => {
  const wanted = process.env.PORT;
  if (wanted && !isUsable(Number(wanted))) {
    throw new Error(`PORT=${wanted}: take a port number that does not hold 7001.`);
  }
  const service = currentService();
  const { middleware, attachHmrServer } = await createConnectMiddleware(await bundlerConfig());

  const serviceServer = createServer((request, response) => {
    if (!service()?.handle(request, response)) {
      response.writeHead(404).end();
    }
  });
  const pageServer = createServer((request, response) => {
    if (service()?.handle(request, response)) {
      return;
    }
    if (request.url === '/' || request.url?.startsWith('/?')) {
      const page = readFileSync('practice/web/index.html', 'utf8').replace('main.js', BUNDLE);
      response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(page);
      return;
    }
    middleware(request, response, () => response.writeHead(404).end());
  });
  attachHmrServer(pageServer);

  const port = wanted
    ? await listenOn(pageServer, Number(wanted))
    : await listenOnFree(pageServer, 3000);
  const servicePort = await listenOnFree(serviceServer, port + 1);
  console.log(`The app:               http://localhost:${port}/`);
  console.log(`The service by itself: http://localhost:${servicePort}/`);
};

start().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
});
