import { isAxiosError } from 'axios';

import { clock } from '@/platform/clock';
import { network } from '@/platform/network';

/** The refusals that the app tests by name. */
export const errorCodes = {
  ACCOUNT_DELETED: 'ACCOUNT_DELETED',
  ALREADY_PROCESSED: 'ALREADY_PROCESSED',
  FORBIDDEN: 'FORBIDDEN',
} as const;

type FailureKind =
  /** The device has no network. */
  | 'offline'
  /** The server could not be reached, or said nothing in time. */
  | 'unanswered'
  /** The server can't do it now. */
  | 'busy'
  /** The user has too little of a currency. */
  | 'unpaid'
  /** The server will not do it, however often it is asked. */
  | 'refused'
  /** No answer of the server's: one that can't be read, or a fault of the app. */
  | 'other';

export interface Failure {
  kind: FailureKind;
  /** Of the server's answer, if there was one. */
  status?: number;
  code?: string;
  /** What people may be told: the server's own words where it sent any. */
  message: string;
  /** How long, in milliseconds, the server wants to be left alone. */
  retryAfter?: number;
}

/** No answer came, or no more of it. */
export class Unanswered extends Error {}

/** What the server says where axios does not ask it: in a reply's stream, or for a file. */
export class ServerError extends Error {
  readonly status?: number;
  readonly code?: string;

  constructor(message: string, about: { status?: number; code?: string }) {
    super(message);
    this.status = about.status;
    this.code = about.code;
  }
}

/** What Android and the browser say when there is no network at all. */
const OFFLINE =
  /Internet connection appears to be offline|Unable to resolve host|Network is unreachable/;

function kindOf(status: number): FailureKind {
  if (status === 408 || status === 429 || status >= 500) return 'busy';
  if (status === 402) return 'unpaid';
  return status >= 400 ? 'refused' : 'other';
}

/** "Retry-After" holds seconds or a date. */
function readRetryAfter(header: unknown): number | undefined {
  if (typeof header !== 'string' || header === '') return undefined;
  const time = /^\d+$/.test(header) ? Number(header) * 1000 : Date.parse(header) - clock.now();
  return time > 0 ? time : undefined;
}

function messageOf(error: unknown): string {
  if (typeof error === 'string') return error;
  return error instanceof Error ? error.message : 'Unknown error';
}

/** Says why a request failed: the one place that looks into its error. */
export function failureOf(error: unknown): Failure {
  const message = messageOf(error);
  if (error instanceof ServerError) {
    const { status, code } = error;
    return { kind: kindOf(status ?? 500), status, code, message };
  }
  const response = isAxiosError(error) ? error.response : undefined;
  if (response) {
    const { status, headers } = response;
    const body = (response.data ?? {}) as { err_code?: string; message?: string };
    return {
      kind: kindOf(status),
      status,
      code: body.err_code,
      message: body.message || message,
      retryAfter: readRetryAfter((headers as typeof headers | undefined)?.['retry-after']),
    };
  }
  if (!network.isConnected() || OFFLINE.test(message)) return { kind: 'offline', message };
  const isUnanswered = isAxiosError(error) || error instanceof Unanswered;
  return { kind: isUnanswered ? 'unanswered' : 'other', message };
}

/** The server has answered and will not change its mind; a refused token says nothing of the rest. */
export function isFinal(error: unknown): boolean {
  const { kind, status } = failureOf(error);
  return (kind === 'refused' && status !== 401) || kind === 'unpaid';
}
