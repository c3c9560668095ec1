/*
 * Keeps link targets on the device until a signed-in screen takes them, and remembers the last one
 * opened while the app runs. A value is stored under the key of its kind, so a newer link of that
 * kind replaces the older. Screens take a value through a queue for its key, which hands it to one
 * of them.
 */
import { getAccessToken } from '@/core/auth/session';
import { clock } from '@/platform/clock';
import { deviceStore } from '@/platform/deviceStore';

import {
  DeeplinkPath,
  HELP_NO_ID_SENTINEL,
  linkKinds,
  type LinkTarget,
  SINGULAR_STORAGE_KEY,
} from './linkTargets';

type Open = (value: string) => void;

/**
 * The last turn for a key; the next one is chained to it.
 */
const takes = new Map<string, Promise<void>>();

async function take(key: string, open: Open): Promise<void> {
  try {
    const value = await deviceStore.getItem(key);
    // Leaves the value in place when nobody is signed in, for a later attempt.
    if (!value || !(await getAccessToken())) return;
    // Goes before opening, so that the next turn finds nothing even if opening throws.
    await deviceStore.removeItem(key);
    open(value);
  } catch (error) {
    console.error(`Failed to execute deeplink for ${key}:`, error);
  }
}

/** Several screens look for the same target; taking turns, only one of them finds it. */
function takeInTurn(key: string, open: Open): Promise<void> {
  // A failed turn does not block those behind it, since take catches its errors and its promise
  // still resolves.
  const turn = (takes.get(key) ?? Promise.resolve()).then(() => take(key, open));
  takes.set(key, turn);
  return turn;
}

export const storeTarget = ({ kind, value }: LinkTarget) =>
  deviceStore.setItem(linkKinds[kind].storageKey, value);

/** How late the attribution service may report a link that the system has long delivered. */
const REPORTED_WITHIN = 30_000;
let lastOpened: (LinkTarget & { time: number }) | undefined;

export function noteOpened(target: LinkTarget): void {
  lastOpened = { ...target, time: clock.now() };
}

export function wasJustOpened({ kind, value }: LinkTarget): boolean {
  return (
    lastOpened?.kind === kind &&
    lastOpened.value === value &&
    clock.now() - lastOpened.time < REPORTED_WITHIN
  );
}

/** A target that was just opened must not open again at the next start. */
export async function forgetTarget({ kind, value }: LinkTarget): Promise<void> {
  const key = linkKinds[kind].storageKey;
  // Compares first, because another link of the same kind may be waiting under this key: opening
  // story 7 must not remove a stored story 8.
  if ((await deviceStore.getItem(key)) === value) await deviceStore.removeItem(key);
}

const taker = (key: string) => (open: Open) => takeInTurn(key, open);

export const doWorldDetailDeepLink = taker(linkKinds[DeeplinkPath.WORLD_DETAIL].storageKey);
export const doCreatorProfileDeepLink = taker(linkKinds[DeeplinkPath.CREATOR].storageKey);
export const doStoryDeepLink = taker(linkKinds[DeeplinkPath.STORY].storageKey);
export const storeHelpTarget = (id = HELP_NO_ID_SENTINEL) =>
  deviceStore.setItem(SINGULAR_STORAGE_KEY.HELP, id);

export function doHelpDeepLink(open: (id?: string) => void): Promise<void> {
  return takeInTurn(SINGULAR_STORAGE_KEY.HELP, (id) =>
    open(id === HELP_NO_ID_SENTINEL ? undefined : id),
  );
}

export const doReferrerDeepLink = taker(SINGULAR_STORAGE_KEY.DDL);
