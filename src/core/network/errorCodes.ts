import { isAxiosError } from 'axios';

/** The refusals that the app tests by name. */
export const errorCodes = {
  ACCOUNT_DELETED: 'ACCOUNT_DELETED',
  ALREADY_PROCESSED: 'ALREADY_PROCESSED',
  FORBIDDEN: 'FORBIDDEN',
} as const;

/** The body of a failure answer. */
interface ErrorBody {
  err_code?: string;
  /** For people to read. */
  message?: string;
}

/** What the server said of a failed request; nothing when it did not answer. */
export function errorBody(error: unknown): ErrorBody | undefined {
  const body: unknown = isAxiosError(error) ? error.response?.data : undefined;
  return typeof body === 'object' && body !== null ? body : undefined;
}

/** What people may be told of a failure: the server's own words where it sent any. */
export function errorMessage(error: unknown): string {
  if (typeof error === 'string') return error;
  return errorBody(error)?.message || (error instanceof Error ? error.message : 'Unknown error');
}
