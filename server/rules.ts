import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler, Next } from 'hono';

import { type ApiEnv, badRequest } from './answers';
import { isRecord } from './json';

/** What the next matching requests meet instead of, or before, the usual answer. */
export interface Rule {
  /** Any method when left out. */
  method?: string;
  /** `*` stands for any text. */
  path: string;
  /** Answered at once, with `body`, in place of the usual answer. */
  status?: number;
  body?: unknown;
  /** Milliseconds to wait first. */
  delay?: number;
  /** How many requests the rule meets; without it, all until the next reset. */
  times?: number;
  /**
   * After so many milliseconds the app gets no answer any more, while the server works on: the
   * connection breaks, or a gateway answers with `status`.
   */
  patience?: number;
  /** The connection breaks once this many bytes of the answer are out. */
  cut?: number;
  /** For a reply that streams. */
  reply?: ReplyRule;
}

export interface ReplyRule {
  /** Said in place of a composed reply. */
  text?: string;
  /** The stream ends with this `err_code`, and the reply is stored as failed. */
  error?: string;
  /** Bytes sent at a time, wherever that cuts. */
  split?: number;
  /** Milliseconds between two pieces. */
  pace?: number;
}

const escaped = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&');

function matches(rule: Rule, method: string, path: string): boolean {
  if (rule.method && rule.method.toUpperCase() !== method) return false;
  return new RegExp(`^${rule.path.split('*').map(escaped).join('.*')}$`).test(path);
}

function takeRule(rules: Rule[], method: string, path: string): Rule | undefined {
  const rule = rules.find((each) => matches(each, method, path));
  if (rule?.times !== undefined) {
    rule.times -= 1;
    if (rule.times <= 0) rules.splice(rules.indexOf(rule), 1);
  }
  return rule;
}

export function parseRule(value: unknown): Rule {
  if (!isRecord(value) || typeof value.path !== 'string') {
    badRequest('A rule needs at least a "path".');
  }
  return value as unknown as Rule;
}

export const wait = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/** Breaks the connection off, as a lost network would. */
function breakOff(c: Context): void {
  const { outgoing } = (c.env ?? {}) as Partial<HttpBindings>;
  outgoing?.destroy();
}

/** Lets `bytes` of the body through and then breaks the connection. */
function cutBody(c: Context, body: ReadableStream<Uint8Array>, bytes: number) {
  let left = bytes;
  return body.pipeThrough(
    new TransformStream<Uint8Array, Uint8Array>({
      async transform(chunk, controller) {
        controller.enqueue(chunk.subarray(0, left));
        left -= chunk.length;
        if (left > 0) return;
        await wait(20); // what was let through leaves first
        breakOff(c);
        controller.terminate();
      },
    }),
  );
}

/** The request goes on, and nobody hears how it ends. */
async function giveUp(c: Context, { patience = 0, delay = 0, status }: Rule, next: Next) {
  setTimeout(() => void next(), delay);
  await wait(patience);
  if (status) return new Response('{}', { status });
  breakOff(c);
  return RESPONSE_ALREADY_SENT;
}

export function applyRules(rules: Rule[]): MiddlewareHandler<ApiEnv> {
  return async (c, next) => {
    const rule = takeRule(rules, c.req.method, c.req.path);
    if (!rule) return next();
    if (rule.patience !== undefined) return giveUp(c, rule, next);
    if (rule.delay) await wait(rule.delay);
    if (rule.cut === 0) {
      breakOff(c);
      return RESPONSE_ALREADY_SENT;
    }
    c.set('replyRule', rule.reply);
    if (rule.status) {
      c.res = Response.json(rule.body ?? {}, { status: rule.status });
    } else {
      await next();
    }
    if (rule.cut && c.res.body) {
      const headers = new Headers(c.res.headers);
      headers.delete('content-length');
      c.res = new Response(cutBody(c, c.res.body, rule.cut), { status: c.res.status, headers });
    }
  };
}
