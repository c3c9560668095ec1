export const REFERRER_EVENT = { REFERRER_SIGNUP: 'REFERRER_SIGNUP' } as const;
type ReferrerEvent = keyof typeof REFERRER_EVENT;

const listeners = new Set<() => void>();

/** Says that somebody signed up with the user's code. */
export const ReferrerEventEmitter = {
  on(_event: ReferrerEvent, listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  emit(_event: ReferrerEvent): void {
    listeners.forEach((listener) => listener());
  },
};
