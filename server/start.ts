import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { getRequestListener } from '@hono/node-server';

import { createLocalServer } from './app';
import type { LocalServerOptions } from './server';

const HOST = '127.0.0.1';
/** The preview of an unsaved world carries all of it in its address. */
const LONGEST_ADDRESS = 1024 * 1024;

interface StartOptions extends LocalServerOptions {
  /** 0 takes any free port; when another one is taken, the next is tried. */
  port: number;
}

async function listen(server: Server, port: number): Promise<number> {
  server.listen(port, HOST);
  try {
    await once(server, 'listening');
  } catch (error) {
    const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    if (!isTaken || port === 65_535) throw error;
    return listen(server, port + 1);
  }
  return (server.address() as AddressInfo).port;
}

export async function startServer({ port: wanted, ...options }: StartOptions) {
  const { app, end, ...local } = createLocalServer(options);
  const handle = getRequestListener(app.fetch);
  const server = createServer(
    { maxHeaderSize: LONGEST_ADDRESS },
    (request, response) => void handle(request, response),
  );
  const port = await listen(server, wanted);
  return {
    ...local,
    port,
    url: `http://${HOST}:${port}`,
    close: async () => {
      end();
      const closed = once(server, 'close');
      server.close();
      server.closeAllConnections();
      await closed;
      end(); // a request may have ended meanwhile
    },
  };
}

export type RunningServer = Awaited<ReturnType<typeof startServer>>;
