/*
 * Runs the practice service for tests on a free local port and sends requests to it. A test starts
 * the service, gets a token through the returned `send`, passes it in its own headers, and closes
 * the service at the end.
 */
import { createPageServer, sendNotFound } from '../../scripts/pageServer';
import { listenOnFree } from '../../scripts/ports';
import { fieldOf, textOf } from './record';
import { createPracticeService } from './server';

/** A service on a port of its own, and a participant signed in to it, for tests. */

type Reply = { readonly status: number; readonly body: unknown };

export const startService = async () => {
  const service = createPracticeService();
  const server = createPageServer(
    () => service,
    (_request, response) => sendNotFound(response),
  );
  const port = await listenOnFree(server);
  const send = async (
    path: string,
    { body, ...init }: Omit<RequestInit, 'body'> & { readonly body?: unknown } = {},
  ): Promise<Reply> => {
    const response = await fetch(`http://localhost:${port}/${path}`, {
      ...init,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    // The body is always read as JSON, so an answer that is empty or not JSON rejects the promise.
    return { status: response.status, body: await response.json() };
  };
  // Closing alone lets open connections live on; ending them too keeps a test run from waiting for
  // them.
  const close = () => {
    server.close();
    server.closeAllConnections();
  };
  return { send, close };
};

export type Send = Awaited<ReturnType<typeof startService>>['send'];

export const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/**
 * `world` is put straight before the path, so it must end with a slash unless empty. An unknown id
 * gives an empty token, not an error.
 */
export const tokenFor = async (send: Send, id: string, world = ''): Promise<string> => {
  const { body } = await send(`${world}practice/participants`);
  const participant = listOf(body).find(one => textOf(one, 'id') === id);
  return textOf(fieldOf(participant, 'startProperties'), 'rn_startup_prop_jwt') ?? '';
};
