import { failureOf } from './failure';

/** A failed request's error holds its headers, and so the user's token: only what it says is logged. */
export function logFailure(what: string, error: unknown): void {
  const { status, code, message } = failureOf(error);
  console.error(`${what}: ${[status, code, message].filter(Boolean).join(' ')}`);
}
