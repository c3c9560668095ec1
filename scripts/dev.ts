/*
 * Starts the API server and the web bundler as two child processes on free ports and ties their
 * lives together. The ports are settled first, since the bundler's settings need the server's
 * address.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { createServer } from 'node:net';

import { localSettings } from './localSettings';

const HOST = '127.0.0.1';

/** The wanted port, or the next free one. */
async function freePort(wanted: number): Promise<number> {
  // The port is tested by listening on it, and the answer waits until the probe has closed and
  // released it again.
  const isFree = await new Promise<boolean>((done) => {
    const probe = createServer();
    probe.once('error', () => done(false));
    probe.listen(wanted, () => probe.close(() => done(true)));
  });
  // If 4000 is taken, the next call tries 4001, and so on.
  return isFree ? wanted : freePort(wanted + 1);
}

function run(script: string, args: string[], env: Record<string, string>): ChildProcess {
  return spawn(process.execPath, [require.resolve(script), ...args], {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
}

/** `npm run dev`: the app with fast refresh, and a server that restarts when its code changes. */
async function main() {
  const apiPort = await freePort(4000);
  const webPort = await freePort(8081);
  const api = `http://${HOST}:${apiPort}`;
  const web = `http://localhost:${webPort}`;

  const server = run('tsx/cli', ['watch', '--clear-screen=false', 'server/main.ts'], {
    PORT: String(apiPort),
  });
  const bundler = run('expo/bin/cli', ['start', '--web', '--port', String(webPort)], {
    BROWSER: 'none',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_TYPESCRIPT_SETUP: '1', // it would rewrite tsconfig.json
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    ...localSettings(api),
  });

  const children = [server, bundler];
  const stop = () => children.forEach((child) => child.kill('SIGTERM'));
  // When one child ends, the other is stopped too, so neither is left running alone.
  for (const child of children) child.once('exit', stop);
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);

  // This output is piped but not shown. It still has to be read, or the server would block once
  // the pipe is full.
  server.stdout?.resume();
  let isAnnounced = false;
  bundler.stdout?.on('data', (text: Buffer) => {
    // The bundler's output is dropped up to and including the chunk with this text, and passed on
    // from then on.
    if (isAnnounced) process.stdout.write(text);
    else if (text.includes('Waiting on')) {
      isAnnounced = true;
      console.info(`The app runs at ${web}\nCtrl-C stops it.`);
    }
  });
}

void main();
