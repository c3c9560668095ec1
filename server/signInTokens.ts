import { LOCAL_ACCOUNTS, LOCAL_ISSUER } from '@/platform/googleSignIn/localAccounts';

import { isRecord } from './json';

export interface Identity {
  provider: 'google';
  id: string;
  /** The id that the user gets here. */
  userId: string;
  name: string;
  email: string;
}

function claimsOf(token: string): unknown {
  const [head, claims, signature, ...rest] = token.split('.');
  if (!head || !claims || signature !== 'local' || rest.length > 0) return undefined;
  try {
    return JSON.parse(Buffer.from(claims, 'base64url').toString('utf8'));
  } catch {
    return undefined;
  }
}

/** The identity behind a token of the made-up sign-in service; no real service's token is taken. */
export function verifyIdentity(provider: string, token: string): Identity | undefined {
  const claims = claimsOf(token);
  if (provider !== 'google' || !isRecord(claims) || claims.iss !== LOCAL_ISSUER) return undefined;
  const account = LOCAL_ACCOUNTS.find(({ id }) => id === claims.sub);
  return account && { provider, ...account };
}
