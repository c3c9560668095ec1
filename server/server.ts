import { randomUUID } from 'node:crypto';
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { createRandom, type Random } from './random';
import type { LoggedRequest } from './requestLog';
import type { Rule } from './rules';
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
  /** Where pictures that users send are kept. */
  uploadFolder: string;
  random: Random;
  requests: LoggedRequest[];
  rules: Rule[];
  /** To be called after a change that no POST, PUT, PATCH or DELETE asked for. */
  touch: () => void;
  reset: () => void;
  /** Nothing that goes on without a request may write any more. */
  hasEnded: boolean;
  /** Saves what is not saved yet; without a state file, uploads go as well. */
  end: () => void;
}

export function createServerState({ stateFile, seed }: LocalServerOptions): LocalServer {
  const state = createSeedState();
  const file = stateFile ? openStateFile(stateFile, state, createSeedState()) : undefined;
  const uploadFolder = stateFile
    ? `${stateFile.replace(/\.json$/, '')}.uploads`
    : path.join(tmpdir(), `local-server-${process.pid}-${randomUUID()}`);
  const removeUploads = () => rmSync(uploadFolder, { recursive: true, force: true });
  const requests: LoggedRequest[] = [];
  const rules: Rule[] = [];
  const server: LocalServer = {
    state,
    uploadFolder,
    random: createRandom(seed),
    requests,
    rules,
    touch: () => file?.touch(),
    reset: () => {
      Object.assign(state, createSeedState());
      server.random = createRandom(seed);
      requests.length = 0;
      rules.length = 0;
      removeUploads();
      file?.touch();
    },
    hasEnded: false,
    end: () => {
      server.hasEnded = true;
      if (file) file.flush();
      else removeUploads();
    },
  };
  return server;
}
