import { isAxiosError } from 'axios';

import { errorBody } from './errorCodes';

function describe(error: unknown): string {
  const { err_code, message = error instanceof Error ? error.message : 'unknown error' } =
    errorBody(error) ?? {};
  const status = isAxiosError(error) ? error.response?.status : undefined;
  return [status, err_code, message].filter(Boolean).join(' ');
}

/** A failed request's error holds its headers, and so the user's token: only what it says is logged. */
export function logFailure(what: string, error: unknown): void {
  console.error(`${what}: ${describe(error)}`);
}
