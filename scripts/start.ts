/**
 * The app in a browser, with live reload, and the practice service beside it.
 * `PORT` chooses the port; without it the first free one from 3000 on is taken.
 */
import { readFileSync, watch } from 'node:fs';
import path from 'node:path';
import { createConnectMiddleware } from 'metro';
import { bundlerConfig } from './bundlerConfig';
import { createPageServer, sendFile, sendNotFound } from './pageServer';
import { isUsable, listenOn, listenOnFree } from './ports';
import { beginAsAsked } from '../practice/clock';
import { messageOf } from '../practice/messageOf';

const BUNDLE = '/practice/web/index.bundle?platform=web&dev=true&minify=false';
/**
 * Runs in the page when the bundle fails to load. A script element doesn't reveal the answer it
 * got, so the address is fetched again and the message in its JSON shown. The code stands in a
 * double-quoted attribute and must not contain double quotes itself.
 */
const SHOW_ERROR =
  'fetch(this.src).then(answer => answer.json()).then(({ message }) => {' +
  " document.body.append(Object.assign(document.createElement('pre'), { textContent: message }));" +
  ' console.error(message); })';
const SERVICE = path.resolve('practice/service');

type PracticeService = ReturnType<
  typeof import('../practice/service/server').createPracticeService
>;

const loadService = (): PracticeService => {
  // Without this, require would hand back the modules as first loaded. Modules outside the
  // service's folder stay cached and keep their state.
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
    // One save can raise several events; each restarts the timer, so that a single reload follows
    // 200 ms after the last.
    timer = setTimeout(reload, 200);
  });
  // Gives a function instead of the service, so that servers already running pick up a replacement
  // at their next request.
  return () => service;
};

const start = async () => {
  const wanted = process.env.PORT;
  if (wanted && !isUsable(Number(wanted))) {
    throw new Error(`PORT=${wanted}: take a port number that does not hold 7001.`);
  }
  const service = currentService();
  const { middleware, attachHmrServer } = await createConnectMiddleware(await bundlerConfig());

  const pageServer = createPageServer(service, (request, response) => {
    const url = request.url ?? '/';
    // Matches '/' and '/?os=ios', but not '/index.js'. Other addresses are looked up in
    // practice/host, then go to Metro, and end as not found if Metro passes them on.
    if (/^\/(\?|$)/.test(url)) {
      // Read anew for each request, so an edit of the page shows after a reload without a restart.
      const page = readFileSync('practice/web/index.html', 'utf8').replace(
        'src="main.js"',
        `src="${BUNDLE}" onerror="${SHOW_ERROR}"`,
      );
      response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(page);
    } else if (!sendFile('practice/host', url, response)) {
      middleware(request, response, () => sendNotFound(response));
    }
  });
  const serviceServer = createPageServer(service, (_request, response) => sendNotFound(response));
  attachHmrServer(pageServer);

  // A port that was asked for is taken or the start fails; only the default moves on to the next
  // when 3000 is in use.
  const port = wanted
    ? await listenOn(pageServer, Number(wanted))
    : await listenOnFree(pageServer, 3000);
  // Begins the search after the page's port, so 3000 usually gives 3001 here.
  const servicePort = await listenOnFree(serviceServer, port + 1);
  console.log(`The app:               http://localhost:${port}/`);
  console.log(`The service by itself: http://localhost:${servicePort}/`);
};

beginAsAsked();
start().catch((error: unknown) => {
  console.error(messageOf(error));
  process.exit(1);
});
