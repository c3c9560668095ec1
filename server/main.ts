import { startServer } from './start';

const { PORT = '8787', STATE_FILE = '.local/state.json', WEB_ROOT, REPLY_SEED } = process.env;

/** The local server by itself, as `npm run dev` runs it. */
async function main() {
  const server = await startServer({
    port: Number(PORT),
    stateFile: STATE_FILE,
    ...(WEB_ROOT && { webRoot: WEB_ROOT }),
    ...(REPLY_SEED && { seed: Number(REPLY_SEED) }),
  });
  console.info(`Local server: ${server.url}`);
  const stop = () => void server.close().then(() => process.exit(0));
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
}

void main();
