import { createRandom, type Random } from './random';
import type { Rule } from './records';
import type { LoggedRequest } from './requestLog';
import { createSeedState, type State } from './state';
import { openStateFile } from './stateFile';

export interface LocalServerOptions {
  /** Where the state is kept; without it, it ends with the process. */
  stateFile?: string;
  /** The built web app. */
  webRoot?: string;
  /** Makes the replies the same each time. */
  seed?: number;
}

/** What every resource gets to work with. */
export interface LocalServer {
  state: State;
  random: Random;
  requests: LoggedRequest[];
  rules: Rule[];
  /** To be called after a change that no POST, PUT, PATCH or DELETE asked for. */
  touch: () => void;
  reset: () => void;
  flush: () => void;
}

export function createServerState({ stateFile, seed }: LocalServerOptions): LocalServer {
  const state = createSeedState();
  const file = stateFile ? openStateFile(stateFile, state, createSeedState()) : undefined;
  const requests: LoggedRequest[] = [];
  const rules: Rule[] = [];
  const server: LocalServer = {
    state,
    random: createRandom(seed),
    requests,
    rules,
    touch: () => file?.touch(),
    reset: () => {
      Object.assign(state, createSeedState());
      server.random = createRandom(seed);
      requests.length = 0;
      rules.length = 0;
      file?.touch();
    },
    flush: () => file?.flush(),
  };
  return server;
}
