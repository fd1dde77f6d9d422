/*
 * Answers HTTP requests for the practice service, each in the world that its address names.
 * `handle` sorts them: control requests go to `control`, the service's own paths to `serve`, and
 * the rest are left to the caller. `serve` logs the request, takes at most one script for it, and
 * lets that script replace, delay, damage or break what `ownAnswer` would give. Worlds share
 * nothing through this code but the map that holds them.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { controlRoutes } from './controlRoutes';
import { ROUTES } from './features';
import { rootField } from './graphql';
import { damaged } from './damage';
import { CORS_HEADERS, parseBody, readTarget, readText, send } from './http';
import type { Target } from './http';
import type { Answer } from './routes';
import { findRoute, json, notFound, refusal } from './routes';
import type { Script } from './scripts';
import { World } from './world';
import type { LoggedRequest } from './world';

/**
 * The first part of the path has to match whole: `rest` and `rest/x` belong to the service,
 * `restful/x` does not.
 */
const SERVICE_PATH = /^(rest|ov-ptpapi|graphql)(\/|$)/;

/** What a script gives in place of the service's own answer, if it does: then nothing is done. */
const scriptedAnswer = ({ status = 200, body }: Script): Answer =>
  typeof body === 'string'
    ? { status, type: `text/${body.startsWith('<') ? 'html' : 'plain'}; charset=utf-8`, body }
    : json(body ?? {}, status);

/** The service with its worlds, to be mounted on a server. */
export const createPracticeService = () => {
  const worlds = new Map<string, World>();

  // A world begins with the first request that names it, and stays until a reset.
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
    // An open route gets neither session nor account; the renewal of tokens is one, since an ended
    // token would be refused below.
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
    const entry: LoggedRequest = {
      method: request.method ?? '',
      path: target.path,
      query: Object.fromEntries(target.query),
      field: target.path === 'graphql' ? rootField(body) : undefined,
      headers: request.headers,
      body,
    };
    // Logged before any script or wait, so a test can see a request whose answer is still held;
    // the status is filled in at the end.
    world.log.push(entry);

    const script = world.scripts.take(entry);
    const isScripted = script?.status !== undefined || script?.body !== undefined;
    // The script's delay goes before the answer's own. Delay and hold run side by side: with 500
    // ms and a release after 200, the answer still waits for the 500.
    const pause = (delayMs = 0) =>
      Promise.all([
        wait(script?.delayMs ?? delayMs),
        script?.hold ? world.scripts.untilReleased() : undefined,
      ]);
    const breakLine = () => {
      if (script?.drop) {
        // Where no answer has begun, a browser sends the request again by itself.
        response.writeHead(200, CORS_HEADERS).write(' ', () => response.destroy());
      }
    };
    if (script?.late) {
      breakLine();
      await pause();
    }
    // Runs the request for its effects only; the answer it gives is discarded.
    if (script?.isDoneFirst) {
      ownAnswer(world, request, target, body);
    }
    // Unless the script is late, the work is done here, before the pause: a held answer then hides
    // a change that has already happened.
    const answer = isScripted ? scriptedAnswer(script) : ownAnswer(world, request, target, body);
    if (!script?.late) {
      await pause(answer.delayMs);
      breakLine();
    }
    // The connection is destroyed, so nothing more can be sent and the log entry stays without a
    // status.
    if (script?.drop) {
      return;
    }
    entry.status = answer.status;
    send(response, script ? damaged(answer, script) : answer);
  };

  // Control requests take no script and leave no log entry, so a script that matches everything
  // cannot block the release.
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
            reset: () => {
              // Held requests wait in the old world's scripts; once the world is deleted, no
              // release could reach them, so this comes first.
              worldOf(target.worldId).scripts.release();
              worlds.delete(target.worldId);
            },
          })
        : notFound(),
    );
  };

  /** Answers a request to the service, and returns false for any other, which is then the caller's. */
  const handle = (request: IncomingMessage, response: ServerResponse): boolean => {
    const target = readTarget(request.url);
    // Goes by path alone; a control path with the wrong method still ends here, as not found.
    const isControl = controlRoutes.some(route => route.path === target.path);
    if (!isControl && !SERVICE_PATH.test(target.path)) {
      return false;
    }
    // A preflight is answered before scripts and log, so it uses up no script meant for the real
    // request.
    if (request.method === 'OPTIONS') {
      const asked = request.headers['access-control-request-headers'] ?? '';
      response.writeHead(204, { ...CORS_HEADERS, 'Access-Control-Allow-Headers': asked }).end();
      return true;
    }
    const answered = isControl
      ? control(request, response, target)
      : serve(request, response, target);
    answered.catch((error: unknown) => {
      console.error(`${request.method} ${request.url}`, error);
      // After a broken line the headers are already out, and a second answer would throw.
      if (!response.headersSent) {
        send(response, refusal(500, String(error)));
      }
    });
    return true;
  };

  return { handle };
};
