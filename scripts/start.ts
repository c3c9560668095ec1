/*
 * Builds the web app if needed, serves it at one port until a signal closes the server, and exits
 * with 1 when any step of the start fails.
 */
import { environment } from '../server/environment';
import { startServer } from '../server/start';
import { buildWeb } from './webBuild';

const { PORT = '4000', STATE_FILE = '.local/state.json' } = environment;

/** `npm start`: the whole app at one address. */
async function main() {
  const webRoot = buildWeb('dist');
  const server = await startServer({
    port: Number(PORT),
    stateFile: STATE_FILE,
    webRoot,
  });
  console.info(`\nThe app runs at ${server.url}\nCtrl-C stops it.`);
  // Each handler runs once, so a second Ctrl-C during a slow close ends the process at once.
  const stop = () => void server.close().then(() => process.exit(0));
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
}

main().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
