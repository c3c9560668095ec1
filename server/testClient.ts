/*
 * Lets tests talk to a complete local server inside their own process. `signIn` goes through the
 * real sign-in route and hands back a `request` that carries the new access token, while `send`
 * leaves the token to the caller.
 */
import { LOCAL_ACCOUNTS, LOCAL_ISSUER } from '@/platform/googleSignIn/localAccounts';

import { createLocalServer } from './app';
import type { LocalServerOptions } from './server';

type Account = (typeof LOCAL_ACCOUNTS)[number];

/**
 * Builds the three parts of a JWT: header, claims and, in place of a signature, the word "local".
 */
export function identityToken(account: { id: string; name: string; email: string }): string {
  const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
  const { id, name, email } = account;
  return `${part({ alg: 'none' })}.${part({ sub: id, email, name, iss: LOCAL_ISSUER })}.local`;
}

/** A server of a test's own, and requests to its API without a network. */
export function createTestClient(options: LocalServerOptions = { seed: 1 }) {
  // Options replace the default as a whole, so a caller who passes some must include the seed to
  // keep it.
  const server = createLocalServer(options);

  async function send(method: string, path: string, token?: string, body?: unknown) {
    const response = await server.app.request(`/api${path}`, {
      method,
      headers: {
        ...(token && { authorization: `Bearer ${token}` }),
        ...(body !== undefined && { 'content-type': 'application/json' }),
      },
      ...(body !== undefined && { body: JSON.stringify(body) }),
    });
    // An empty answer becomes null; one that is not JSON, such as an HTML page, throws.
    const text = await response.text();
    return { status: response.status, body: JSON.parse(text || 'null') };
  }

  async function signIn(account: Account = LOCAL_ACCOUNTS[0]) {
    const { body } = await send('POST', '/auth/signin/google', undefined, {
      provider_account_id: account.id,
      id_token: identityToken(account),
    });
    const { access_token, refresh_token, user_id } = body.item as Record<string, string>;
    return {
      token: access_token ?? '',
      refreshToken: refresh_token ?? '',
      userId: user_id ?? '',
      // Stays with the token of this sign-in, even after a renewal.
      request: (method: string, path: string, data?: unknown) =>
        send(method, path, access_token, data),
    };
  }

  return { ...server, send, signIn };
}
