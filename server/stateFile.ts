/*
 * Keeps a state, rows by slice and id, in a JSON file that holds only the differences from the
 * seed. Opening notes the seed rows as texts and loads the file into the caller's own object;
 * after that, touch starts a timer and flush compares and writes. The same state object is read at
 * each save, so its slices may be replaced but the object itself may not.
 */
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import { isRecord, type JsonRecord } from './json';

const SAVE_AFTER_MS = 300;

export interface StateFile {
  /** The state has changed: it is written soon. */
  touch(): void;
  flush(): void;
}

/**
 * Keeps a state in one file. Only records that differ from the seed data are written, so that new
 * seed data shows up in an old file too.
 */
export function openStateFile(path: string, state: object, seed: object): StateFile {
  const current = state as JsonRecord;
  const seedTexts = textsOf(seed as JsonRecord);
  load(path, current);

  let timer: NodeJS.Timeout | undefined;
  const flush = () => {
    // A running timer is the sign of unsaved changes. Without one, flush writes nothing, so it can
    // be called repeatedly.
    if (!timer) return;
    clearTimeout(timer);
    timer = undefined;
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(`${path}.new`, changesSince(seedTexts, current));
    renameSync(`${path}.new`, path); // a crash leaves the old file whole
  };
  return {
    touch: () => {
      // A timer that already runs is kept, so steady changes cannot put off the write again and
      // again.
      timer ??= setTimeout(flush, SAVE_AFTER_MS);
    },
    flush,
  };
}

type Texts = Map<string, Map<string, string>>;

function textsOf(state: JsonRecord): Texts {
  return new Map(
    Object.entries(state).map(([name, rows]) => [
      name,
      new Map(Object.entries(rows as JsonRecord).map(([id, row]) => [id, JSON.stringify(row)])),
    ]),
  );
}

function changesSince(seed: Texts, state: JsonRecord): string {
  const changes = [...textsOf(state)].map(([name, rows]) => {
    const before = seed.get(name);
    const changed = [...rows].filter(([id, text]) => before?.get(id) !== text);
    // A seed row that is gone has to be written as null, which load turns into a delete; if it
    // were just left out, it would come back at the next start.
    const removed = [...(before?.keys() ?? [])].filter((id) => !rows.has(id));
    const entries = [...changed, ...removed.map((id) => [id, 'null'] as const)];
    // The texts are already JSON and go in unquoted.
    return `${JSON.stringify(name)}:{${entries.map(([id, text]) => `${JSON.stringify(id)}:${text}`).join(',\n')}}`;
  });
  return `{${changes.join(',\n')}}\n`;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function load(path: string, state: JsonRecord): void {
  let text: string;
  try {
    text = readFileSync(path, 'utf8');
  } catch (error) {
    const isFirstStart = (error as NodeJS.ErrnoException).code === 'ENOENT';
    if (isFirstStart) return;
    throw error; // starting empty would overwrite what is there
  }
  const saved = parse(text);
  if (!isRecord(saved)) throw new Error(`${path} is damaged. Delete it to start anew.`);
  for (const [name, rows] of Object.entries(saved)) {
    const target = state[name];
    // Slices that the state does not have are skipped, and the next save leaves them out.
    if (!isRecord(target) || !isRecord(rows)) continue;
    for (const [id, row] of Object.entries(rows)) {
      if (row === null) delete target[id];
      else target[id] = row;
    }
  }
}
