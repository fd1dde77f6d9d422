import { createServer } from 'node:http';
import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { controlRoutes } from './controlRoutes';
import { displayCurrencyRoutes } from './displayCurrencyRoutes';
import { eventQueries } from './eventQueries';
import { graphqlRoute, rootField } from './graphql';
import { messageRoutes } from './messageRoutes';
import { noticeRoutes } from './noticeRoutes';
import { portfolioQueries } from './portfolioQueries';
import { portfolioRoutes } from './portfolioRoutes';
import { pushRoutes } from './pushRoutes';
import type { Answer, Route } from './routes';
import { findRoute, json, notFound, refusal } from './routes';
import type { Script } from './scripts';
import { savingsContractRoutes } from './savingsContractRoutes';
import { savingsPlanRoutes } from './savingsPlanRoutes';
import { sessionRoutes } from './sessionRoutes';
import { World } from './world';
import type { LoggedRequest } from './world';

/** Each feature brings its own. */
const ROUTES: readonly Route[] = [
  ...sessionRoutes,
  ...noticeRoutes,
  ...messageRoutes,
  ...pushRoutes,
  ...portfolioRoutes,
  ...savingsPlanRoutes,
  ...savingsContractRoutes,
  ...displayCurrencyRoutes,
  graphqlRoute([eventQueries, portfolioQueries]),
];

const SERVICE_PATH = /^(rest|ov-ptpapi|graphql)(\/|$)/;

type Target = {
  readonly worldId: string;
  readonly basePath: string;
  readonly path: string;
  readonly query: URLSearchParams;
};

/** `/w/<id>/rest/…` belongs to the world <id>, `/rest/…` to the common one. */
const readTarget = (url = '/'): Target => {
  const [rawPath = '', rawQuery = ''] = url.split('?', 2);
  const path = rawPath.replace(/\/+/g, '/').slice(1);
  const [, worldId = '', rest = path] = /^w\/([\w-]+)\/(.*)$/.exec(path) ?? [];
  return {
    worldId,
    basePath: worldId ? `/w/${worldId}/` : '/',
    path: rest,
    query: new URLSearchParams(rawQuery),
  };
};

const parseBody = (text: string, isForm: boolean): unknown => {
  if (!text) {
    return undefined;
  }
  if (isForm) {
    return Object.fromEntries(new URLSearchParams(text));
  }
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const readText = async (request: IncomingMessage): Promise<string> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) {
    chunks.push(Buffer.from(chunk));
  }
  return Buffer.concat(chunks).toString('utf8');
};

const scriptedAnswer = (script: Script, own: Answer): Answer => {
  const status = script.status ?? own.status;
  if (typeof script.body === 'string') {
    return { status, type: 'text/plain; charset=utf-8', body: script.body };
  }
  if (script.body !== undefined) {
    return json(script.body, status);
  }
  return script.status === undefined ? own : json({}, status);
};

// Pages of another origin may call too: the app's page and the service can run on two ports.
const CORS_HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
  'Access-Control-Allow-Headers':
    'Authorization, Accept, Accept-Language, Content-Type, employeeId, RsaFootprint, X-acf-sensor-data',
  'Access-Control-Expose-Headers': 'Content-Disposition',
};

const send = (response: ServerResponse, { status, type, body }: Answer): void => {
  response.writeHead(status, {
    ...CORS_HEADERS,
    'Content-Type': type,
    'Cache-Control': 'no-store',
  });
  response.end(body);
};

/** The service with its worlds, to be mounted on a page's own server or to listen by itself. */
export const createPracticeService = () => {
  const worlds = new Map<string, World>();
  let server: Server | undefined;

  const worldOf = (id: string): World => {
    const world = worlds.get(id) ?? new World();
    worlds.set(id, world);
    return world;
  };

  const ownAnswer = (world: World, request: IncomingMessage, target: Target, body: unknown) => {
    const found = findRoute(ROUTES, request.method ?? '', target.path);
    if (!found) {
      return notFound();
    }
    const { route, params } = found;
    const call = { world, params, query: target.query, headers: request.headers, body };
    if (route.open) {
      return route.answer(call);
    }
    const token = request.headers.authorization?.replace(/^Bearer /, '') ?? '';
    const session = world.tokens.inForce(token);
    const account = session && world.account(session.employeePK);
    if (!account) {
      return refusal(401, 'TOKEN_ENDED');
    }
    // A token opens one account, so a request that names another one is a mix-up.
    const { employeePK = session.employeePK } = params;
    return employeePK === session.employeePK
      ? route.answer({ ...call, session, account })
      : refusal(403, 'OTHER_ACCOUNT');
  };

  const serve = async (request: IncomingMessage, response: ServerResponse, target: Target) => {
    const world = worldOf(target.worldId);
    const type = request.headers['content-type'] ?? '';
    const body = parseBody(await readText(request), type.includes('form-urlencoded'));
    const method = request.method ?? '';
    const path = target.path;
    const field = path === 'graphql' ? rootField(body) : undefined;
    const entry: LoggedRequest = { method, path, field, headers: request.headers, body };
    world.log.push(entry);

    const script = world.scripts.take(entry);
    const answer = script?.drop ? undefined : ownAnswer(world, request, target, body);
    await wait(script?.delayMs ?? 0);
    if (!answer) {
      response.destroy();
      return;
    }
    const given = script ? scriptedAnswer(script, answer) : answer;
    entry.status = given.status;
    send(response, given);
  };

  const control = async (request: IncomingMessage, response: ServerResponse, target: Target) => {
    const found = findRoute(controlRoutes, request.method ?? '', target.path);
    const body = parseBody(await readText(request), false);
    send(
      response,
      found
        ? found.route.answer({
            world: worldOf(target.worldId),
            baseUrl: `http://${request.headers.host}${target.basePath}`,
            query: target.query,
            body,
            reset: () => worlds.delete(target.worldId),
          })
        : notFound(),
    );
  };

  /** Answers a request to the service, and returns false for any other, which is then the caller's. */
  const handle = (request: IncomingMessage, response: ServerResponse): boolean => {
    const target = readTarget(request.url);
    const isControl = controlRoutes.some(route => route.path === target.path);
    if (!isControl && !SERVICE_PATH.test(target.path)) {
      return false;
    }
    if (request.method === 'OPTIONS') {
      response.writeHead(204, CORS_HEADERS).end();
      return true;
    }
    const answered = isControl
      ? control(request, response, target)
      : serve(request, response, target);
    answered.catch((error: unknown) => {
      console.error(`${request.method} ${request.url}`, error);
      send(response, refusal(500, String(error)));
    });
    return true;
  };

  /** Port 0 takes any free one. */
  const listen = async (port: number): Promise<number> => {
    const listening = createServer((request, response) => {
      if (!handle(request, response)) {
        send(response, notFound());
      }
    });
    server = listening;
    await new Promise<void>((resolve, reject) => {
      listening.once('error', reject).listen(port, resolve);
    });
    const address: AddressInfo | string | null = listening.address();
    return typeof address === 'object' && address ? address.port : port;
  };

  const close = async (): Promise<void> => {
    const closing = server;
    closing?.closeAllConnections();
    await new Promise<void>(resolve => (closing ? closing.close(() => resolve()) : resolve()));
  };

  return { handle, listen, close };
};
