import type { Server } from 'node:http';

/** The app sends its GraphQL requests elsewhere when the address of the service holds this number. */
const RESERVED = '7001';

export const isUsable = (port: number): boolean =>
  Number.isInteger(port) && port > 0 && port < 65536 && !String(port).includes(RESERVED);

export const listenOn = (server: Server, port: number): Promise<number> =>
  new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => {
      server.off('error', reject);
      const address = server.address();
      resolve(typeof address === 'object' && address ? address.port : port);
    });
  });

/** Listens on the first free port from the given one on, or on any free one. */
export const listenOnFree = async (server: Server, from = 0): Promise<number> => {
  if (from !== 0 && !isUsable(from)) {
    return listenOnFree(server, from < 65535 ? from + 1 : 0);
  }
  try {
    const port = await listenOn(server, from);
    if (isUsable(port)) {
      return port;
    }
    await new Promise(resolve => server.close(resolve));
  } catch (error) {
    if (!(error instanceof Error && 'code' in error && error.code === 'EADDRINUSE')) {
      throw error;
    }
  }
  return listenOnFree(server, from === 0 ? 0 : from + 1);
};
