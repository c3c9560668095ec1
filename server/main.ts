import { environment } from './environment';
import { startServer } from './start';

const { PORT = '4000', STATE_FILE = '.local/state.json', REPLY_SEED } = environment;

/** The local server by itself, as `npm run dev` runs it. */
async function main() {
  const server = await startServer({
    port: Number(PORT),
    stateFile: STATE_FILE,
    ...(REPLY_SEED && { seed: Number(REPLY_SEED) }),
  });
  console.info(`Local server: ${server.url}`);
  const stop = () => void server.close().then(() => process.exit(0));
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
}

void main();
