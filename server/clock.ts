import { declareSlice, type State } from './state';

declare module './state' {
  interface State {
    /** How far this server's clock runs ahead of the real one; the app's `?clock=` sets it. */
    clock: { shift_ms: number };
  }
}
declareSlice('clock', () => ({ shift_ms: 0 }));

/** Seed data that is to look recent counts back from here. */
export const STARTED_AT = Date.now();

/** The server's time. Nothing else may read the real clock, or offers and calls miss their hour. */
export function now(state: State): number {
  return Date.now() + state.clock.shift_ms;
}

/** The time as records carry it. */
export function timestamp(state: State): string {
  return new Date(now(state)).toISOString();
}
