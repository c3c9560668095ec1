import { Emitter } from '@/emitter';

export interface LocalCall {
  service: string;
  call: string;
  args: unknown[];
}

const calls: LocalCall[] = [];
const events = new Emitter<Record<string, [payload: unknown]>>();

/** Notes what the app asked of a service that a stand-in plays. */
export function recordCall(service: string, call: string, ...args: unknown[]): void {
  calls.push({ service, call, args });
}

/** Lets a test play the service's side: see `emit`. */
export function onLocalEvent<T>(
  service: string,
  event: string,
  listener: (payload: T) => void,
): () => void {
  return events.on(`${service}:${event}`, (payload) => listener(payload as T));
}

export const localPlatform = {
  /** Everything that the app asked of its outside and device services, oldest first. */
  calls,
  /** Makes a push arrive, a purchase finish, a link open, the keyboard show. */
  emit(service: string, event: string, payload?: unknown): void {
    events.emit(`${service}:${event}`, payload);
  },
};

declare global {
  var localPlatform: typeof import('./localPlatform').localPlatform | undefined;
}

globalThis.localPlatform = localPlatform;
