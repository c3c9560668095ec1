export interface Leaving {
  /** Told when the app may be gone without another word: the last moment to save something. */
  onLeave: (listener: () => void) => () => void;
  /** What a request needs to get through although its page goes. */
  lastRequest: { adapter?: 'fetch'; fetchOptions?: { keepalive: boolean } };
}
