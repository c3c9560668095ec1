import { getUser } from '@/core/auth/authQueries';
import { currentSession } from '@/core/auth/session';
import { storedRecord } from '@/core/device/storedRecord';
import { failureOf } from '@/core/network/failure';
import { logFailure } from '@/core/network/logFailure';
import { deviceStore } from '@/platform/deviceStore';
import { refreshBalances } from '@/wallet/pointQueries';

import { GameApi } from './GameApi';
import type { GameSession } from './gameRecords';

/*
 * A prize is paid when its session is completed. Whoever leaves the game before that, or closes the
 * app, gets it when the shop is next in front: until then the session is kept on the device.
 */
const STORAGE_KEY = 'unfinishedGames';

type Games = Record<string, { gameId: string; userId: string }>;

/** Sessions whose reels are still turning. */
const played = new Set<string>();

let lastStep: Promise<unknown> = Promise.resolve();

/** One after the other: what is being paid out is not paid out a second time. */
function inTurn<T>(step: () => Promise<T>): Promise<T> {
  const turn = lastStep.then(step);
  lastStep = turn.catch(() => undefined);
  return turn;
}

const read = async (): Promise<Games> => ((await storedRecord<Games>(STORAGE_KEY)) ?? {}) as Games;

async function change(edit: (games: Games) => void): Promise<void> {
  const games = await read();
  edit(games);
  await deviceStore.setItem(STORAGE_KEY, JSON.stringify(games));
}

const forget = (sessionId: string) =>
  change((games) => {
    delete games[sessionId];
  }).catch(() => undefined); // it is then completed once more, which changes nothing

/** The server has decided that this session pays nothing, or nothing more. */
export function isOver(error: unknown): boolean {
  const { kind, status } = failureOf(error);
  return kind === 'refused' && status !== 401;
}

async function complete(gameId: string, sessionId: string): Promise<GameSession> {
  try {
    const { item } = await GameApi.completeSession(gameId, sessionId);
    if (!item) throw new Error('The answer holds no session');
    await forget(sessionId);
    return item;
  } catch (error) {
    if (isOver(error)) await forget(sessionId);
    throw error;
  } finally {
    refreshBalances();
  }
}

export function rememberGame(gameId: string, sessionId: string): Promise<void> {
  return inTurn(async () => {
    const { id: userId } = await getUser();
    await change((games) => {
      games[sessionId] = { gameId, userId };
    });
  }).catch((error: unknown) => logFailure('Failed to remember the game', error));
}

/** Ends a session and has its prize paid. */
export function completeGame(gameId: string, sessionId: string): Promise<GameSession> {
  return inTurn(() => complete(gameId, sessionId));
}

/** Keeps a session from being completed while its reels turn. Returns what ends that. */
export function holdGame(sessionId: string): () => void {
  played.add(sessionId);
  return () => played.delete(sessionId);
}

/** Has every prize paid that the user left behind, and tells of each. */
export function completeLeftGames(onPaid: (session: GameSession) => void): Promise<void> {
  const session = currentSession();
  return inTurn(async () => {
    const games = Object.entries(await read());
    if (games.length === 0) return;
    const { id } = await getUser();
    for (const [sessionId, { gameId, userId }] of games) {
      if (userId !== id || played.has(sessionId) || session !== currentSession()) continue;
      try {
        onPaid(await complete(gameId, sessionId));
      } catch (error) {
        logFailure('Failed to complete session', error); // the next time, then
      }
    }
  });
}

/** Resolves when nothing is being paid out. */
export const settled = () => inTurn(async () => undefined);
