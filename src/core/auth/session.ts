import { STORAGE_KEYS } from '@/core/constants';
import { Emitter } from '@/emitter';
import { deviceStore } from '@/platform/deviceStore';

const { ACCESS_TOKEN, UNSAVED_WORLDS } = STORAGE_KEYS;
const REFRESH_TOKEN = 'refreshToken';
const ofUser = [ACCESS_TOKEN, REFRESH_TOKEN, 'abt', UNSAVED_WORLDS];

export interface Tokens {
  access_token: string;
  refresh_token?: string;
}

/** Unknown until the store has been read. */
let signedIn: boolean | undefined;
let session = 0;
let lastWrite: Promise<unknown> = Promise.resolve();
const changes = new Emitter<{ signedIn: []; signOut: [] }>();

function setSignedIn(value: boolean): void {
  signedIn = value;
  changes.emit('signedIn');
}

export function isSignedIn(): boolean | undefined {
  return signedIn;
}

async function findStoredSession(): Promise<void> {
  const token = await getAccessToken();
  if (signedIn === undefined) setSignedIn(Boolean(token));
}

export function subscribeSignedIn(listener: () => void): () => void {
  if (signedIn === undefined) void findStoredSession();
  return changes.on('signedIn', listener);
}

/** Raised at every sign-out: an answer that belongs to an older session is worth nothing. */
export function currentSession(): number {
  return session;
}

/** One that cannot be read counts as none: its owner is shown the way in and can sign in again. */
export function getAccessToken(): Promise<string | null> {
  return deviceStore.getItem(ACCESS_TOKEN).catch(() => null);
}

export function getRefreshToken(): Promise<string | null> {
  return deviceStore.getItem(REFRESH_TOKEN);
}

/** Writes and removals take turns, so that a sign-out has the last word over a write under way. */
function inTurn(write: () => Promise<void>): Promise<void> {
  const turn = lastWrite.then(write);
  lastWrite = turn.catch(() => undefined);
  return turn;
}

/** Fails when the session that the tokens were asked for has ended meanwhile. */
export function storeTokens(tokens: Tokens, ofSession = session): Promise<void> {
  return inTurn(async () => {
    if (ofSession !== session) throw new Error('Signed out');
    await deviceStore.setItem(ACCESS_TOKEN, tokens.access_token);
    if (tokens.refresh_token) await deviceStore.setItem(REFRESH_TOKEN, tokens.refresh_token);
    if (!signedIn) setSignedIn(true);
  });
}

/** Only while the access token of the request that brought it is in use: a renewal meanwhile wins. */
export function replaceRefreshToken(next: string, accessToken: string): Promise<void> {
  return inTurn(async () => {
    if ((await getAccessToken()) === accessToken) await deviceStore.setItem(REFRESH_TOKEN, next);
  });
}

/** A store that outlives its components empties itself here, so that the next user starts afresh. */
export function onSignOut(reset: () => void): void {
  changes.on('signOut', reset);
}

/** Forgets the signed-in user on this device; resolves when the tokens are gone. */
export async function endSession(): Promise<void> {
  session++;
  try {
    await inTurn(() => deviceStore.removeItems(ofUser));
  } finally {
    setSignedIn(false);
    changes.emit('signOut');
  }
}

/** Whoever finds that the session is over says "logout"; the main layout then signs the user out. */
export const AuthEventEmitter = new Emitter<{ logout: [] }>();
