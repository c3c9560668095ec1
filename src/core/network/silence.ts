import { Unanswered } from './failure';

/** A connection that brings no byte for so long is dead. */
const SILENCE = 30_000;

/** Calls `end` once nothing has been heard for too long. */
export function listenForSilence(end: () => void, patience = SILENCE) {
  let timer = setTimeout(end, patience);
  return {
    heard: () => {
      clearTimeout(timer);
      timer = setTimeout(end, patience);
    },
    stop: () => clearTimeout(timer),
  };
}

interface ReadConfig {
  signal?: AbortSignal;
  onDownloadProgress?: () => void;
}

let starting: ReadConfig = {};

/**
 * What a request needs to belong to the read that is just being started. The clients' operations
 * take no signal, so it waits here for them. One sent later in the read has the time of one silence.
 */
export const readConfig = (): ReadConfig => starting;

/** Ends a read of the cache when its answer falls silent. What changes something has no limit. */
export async function endInSilence<T>(read: () => T | Promise<T>): Promise<T> {
  const connection = new AbortController();
  const silence = listenForSilence(() => connection.abort());
  const isSilent = new Promise<never>((_, reject) => {
    connection.signal.addEventListener('abort', () => reject(new Unanswered('No answer in time')));
  });
  const begin = async () => read();
  starting = { signal: connection.signal, onDownloadProgress: silence.heard };
  const answer = begin();
  starting = {};
  try {
    return await Promise.race([answer, isSilent]);
  } finally {
    silence.stop();
  }
}
