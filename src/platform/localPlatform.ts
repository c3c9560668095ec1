export interface LocalCall {
  service: string;
  call: string;
  args: unknown[];
}

type Listener = (payload: unknown) => void;

const calls: LocalCall[] = [];
const listeners = new Map<string, Set<Listener>>();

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
  const key = `${service}:${event}`;
  const set = listeners.get(key) ?? new Set();
  listeners.set(key, set);
  set.add(listener as Listener);
  return () => set.delete(listener as Listener);
}

export const localPlatform = {
  /** Everything that the app asked of its outside and device services, oldest first. */
  calls,
  /** Makes a push arrive, a purchase finish, a link open, the keyboard show. */
  emit(service: string, event: string, payload?: unknown): void {
    listeners.get(`${service}:${event}`)?.forEach((listener) => listener(payload));
  },
};

declare global {
  var localPlatform: typeof import('./localPlatform').localPlatform | undefined;
}

globalThis.localPlatform = localPlatform;
