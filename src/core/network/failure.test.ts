/*
 * Feeds failureOf errors from axios, streams and fetch, and checks the kind, code, message and
 * waiting time it reads from them.
 */
import { AxiosError, type AxiosResponse } from 'axios';

import { type Failure, failureOf, ServerError } from './failure';

/**
 * "Request failed" is the message that remains when the body brings none.
 */
const answer = (status: number, data: unknown = {}, headers = {}) =>
  new AxiosError('Request failed', undefined, undefined, undefined, {
    status,
    data,
    headers,
  } as AxiosResponse);

// A "retry-after" of 7 seconds becomes 7000 milliseconds. A ServerError without a status is taken
// for a 500, and so is busy. An HTML body has no message field, so the error's own is used.
test('each failure has its kind', () => {
  const cases: [unknown, Partial<Failure>][] = [
    [answer(500), { kind: 'busy', status: 500 }],
    [answer(408), { kind: 'busy' }],
    [answer(429, null, { 'retry-after': '7' }), { kind: 'busy', retryAfter: 7000 }],
    [answer(402), { kind: 'unpaid' }],
    [
      answer(403, { err_code: 'FORBIDDEN', message: 'Not yours' }),
      { kind: 'refused', code: 'FORBIDDEN', message: 'Not yours' },
    ],
    [answer(404, '<html>'), { kind: 'refused', message: 'Request failed' }],
    [new AxiosError('Network Error'), { kind: 'unanswered' }],
    [
      new ServerError('LLM_STREAM_ERROR', { code: 'LLM_STREAM_ERROR' }),
      { kind: 'busy', code: 'LLM_STREAM_ERROR' },
    ],
    [new ServerError('SRT 404', { status: 404 }), { kind: 'refused' }],
    [new TypeError('fetch failed: Unable to resolve host "api"'), { kind: 'offline' }],
    ['cancelled', { kind: 'other', message: 'cancelled' }],
    [undefined, { kind: 'other', message: 'Unknown error' }],
  ];
  // Compares just the fields that a case names.
  expect(cases.map(([error]) => failureOf(error))).toMatchObject(
    cases.map(([, failure]) => failure),
  );
});

// A date in this form has no milliseconds, so the wait can come out up to a second short; hence
// the tolerance.
test('the server may name the time of the next try as a date', () => {
  const date = new Date(Date.now() + 60_000).toUTCString();
  const { retryAfter = 0 } = failureOf(answer(503, {}, { 'retry-after': date }));
  expect(Math.abs(retryAfter - 60_000)).toBeLessThan(5000);
});
