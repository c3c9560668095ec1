/*
 * Runs a roulette in up to three requests: a spin costs tickets and draws a tier, a multiplier may
 * be bought on top, and completion credits the prize in keps. Sessions in the shared state carry
 * the progress, and the prize is worked out from tier and multiplier whenever it is needed. The
 * handlers check what a session already has before they charge, since the ticket charges carry no
 * key against repeats. Switching the season off closes new spins, the game list and the
 * leaderboard.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import {
  AutoCompletionCondition,
  type Game,
  type GameAction,
  GameActionRole,
  GameCode,
  type GameLeaderboardEntry,
  GameResultTier,
  type GameSession,
  GameSessionStatus,
  GameType,
} from '@/wallet/games/gameRecords';
import { MULTIPLIER_SECTIONS, TIER_TO_REWARD_MAP } from '@/wallet/games/gameRules';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  notFound,
  refuse,
  requireUser,
  sendItem,
  sendItems,
} from './answers';
import { timestamp } from './clock';
import { rowOf } from './json';
import { charge, credit } from './ledger';
import type { Random } from './random';
import type { LocalServer } from './server';
import { declareSlice, type State } from './state';
import type { UserRow } from './users';

interface SessionRow {
  id: string;
  user_id: string;
  status: GameSessionStatus;
  tier: GameResultTier;
  /**
   * Missing until the second step is paid, which is how the routes tell a fresh spin from one that
   * has been multiplied.
   */
  multiplier?: number;
  created_at: string;
}

declare module './state' {
  interface State {
    /** What the next draws bring can be set, to try things out; else chance decides. */
    season: { is_on: boolean; next_tier?: GameResultTier; next_multiplier?: number };
    game_sessions: Record<string, SessionRow>;
  }
}
declareSlice('season', () => ({ is_on: true }));
declareSlice('game_sessions', () => ({}));

const SPIN_COST = 3;

const ROULETTE = {
  id: 'roulette',
  game_code: GameCode.CHRISTMAS_ROULETTE_2025,
  steps: [
    { id: 'roulette-spin', action_role: GameActionRole.BASE, cost_amount: SPIN_COST },
    { id: 'roulette-multiplier', action_role: GameActionRole.MULTIPLIER, cost_amount: SPIN_COST },
  ],
} satisfies Game;

/** Of 100 spins, how many bring each tier. */
const CHANCES: Record<GameResultTier, number> = { 1: 24, 2: 26, 3: 26, 4: 16, 5: 7, 6: 1 };

const WINNERS: GameLeaderboardEntry[] = [
  { nickname: 'Nadia Quill', final_reward: 125 },
  { nickname: 'Small Thunder', final_reward: 1225 },
  { nickname: 'Tom', final_reward: 36 },
  { nickname: 'Lemon Curd', final_reward: 500 },
  { nickname: 'Hollow Moon', final_reward: 25 },
  { nickname: 'Yuki', final_reward: 60 },
  { nickname: 'The Wrong Train', final_reward: 375 },
  { nickname: 'One Old Sock', final_reward: 12 },
];

/**
 * Takes the chances off the ball in tier order until it falls below zero. With 0.6 the ball starts
 * at 60, goes to 36, 10 and then -16, so tier 3 is drawn. If the chances added up to less than
 * 100, the fallback would give the rest to tier 1.
 */
function drawTier(random: Random): GameResultTier {
  let ball = random() * 100;
  const drawn = Object.entries(CHANCES).find(([, chance]) => (ball -= chance) < 0);
  return (drawn?.[0] ?? GameResultTier.TIER_1) as GameResultTier;
}

/**
 * Without a multiplier the tier's reward counts once. The result is rounded down to whole keps: 25
 * times 1.5 would give 37.
 */
const rewardOf = ({ tier, multiplier = 1 }: SessionRow) =>
  Math.floor(TIER_TO_REWARD_MAP[tier] * multiplier);

function multiplierAction({ multiplier }: SessionRow): GameAction {
  return { step: 2, action_role: GameActionRole.MULTIPLIER, computed_value: multiplier };
}

function sessionOf(row: SessionRow): GameSession {
  const spin = { step: 1, action_role: GameActionRole.BASE, result_tier: row.tier };
  return {
    id: row.id,
    actions: row.multiplier === undefined ? [spin] : [spin, multiplierAction(row)],
    reward_preview: { current: rewardOf(row) },
    ...(row.status === GameSessionStatus.COMPLETED && { final_reward: { amount: rewardOf(row) } }),
  };
}

/**
 * Charges without a once key, so each call costs again; callers first make sure that the step is
 * not done yet. Nothing is taken when the balance is short.
 */
function payTickets(state: State, user: UserRow, name: string, amount: number): void {
  if (charge(state, user.id, { currency: 'event_ticket', name, amount })) return;
  refuse(402, 'INSUFFICIENT_BALANCE', 'You do not have enough tickets.');
}

/**
 * The once key holds the session id, so the ledger credits a game one time even if this were
 * called again.
 */
function complete(state: State, row: SessionRow): void {
  row.status = GameSessionStatus.COMPLETED;
  credit(state, row.user_id, {
    currency: 'kep',
    name: 'Roulette',
    amount: rewardOf(row),
    once: `game ${row.id}`,
  });
}

/**
 * The event games. An answer can get lost on its way, so that whatever is asked for again is
 * answered again and costs nothing more.
 */
export function gameRoutes(server: LocalServer) {
  const { state } = server;

  function requireGame(id: string): void {
    if (!state.season.is_on || id !== ROULETTE.id) notFound('game');
  }

  /** Also after the season: what was won is paid. */
  function requireSession(user: UserRow, id: string): SessionRow {
    const row = rowOf(state.game_sessions, id);
    // Covers a missing row too, so a session of someone else gets the same answer as one that does
    // not exist.
    if (row?.user_id !== user.id) notFound('session');
    return row;
  }

  return new Hono<ApiEnv>()
    .get('/games', (c) => {
      const type = c.req.query('type') ?? GameType.GACHA;
      return sendItems(c, state.season.is_on && type === GameType.GACHA ? [ROULETTE] : []);
    })
    .get('/games/:gameId/leaderboard', (c) => {
      requireGame(c.req.param('gameId'));
      const least = Number(c.req.query('min_reward') ?? 0);
      // Rows keep the order in which they were added, so reversing puts the latest started game
      // first, ahead of the fixed winners.
      const won = Object.values(state.game_sessions)
        .filter(({ status }) => status === GameSessionStatus.COMPLETED)
        .reverse()
        .map((row) => ({
          nickname: rowOf(state.users, row.user_id)?.nickname ?? '',
          final_reward: rewardOf(row),
        }));
      const winners = [...won, ...WINNERS].filter(({ final_reward }) => final_reward >= least);
      return sendItems(c, winners.slice(0, 20));
    })
    .post('/games/:gameId/sessions', async (c) => {
      const user = requireUser(c);
      requireGame(c.req.param('gameId'));
      const { auto_completion = AutoCompletionCondition.NONE } = await bodyOf(c);
      if (auto_completion !== AutoCompletionCondition.NONE) {
        badRequest('Only sessions that the player ends are offered.');
      }
      // A user has at most one active session, because a new spin either returns it or ends it
      // first. There is no await between this search and the storing of the new row, so two
      // requests at once cannot both start one.
      const open = Object.values(state.game_sessions).find(
        ({ user_id, status }) => user_id === user.id && status === GameSessionStatus.ACTIVE,
      );
      if (open && open.multiplier === undefined) return sendItem(c, sessionOf(open));
      if (open) complete(state, open); // its player has seen what it brought, and left
      payTickets(state, user, 'Roulette', SPIN_COST);
      const row: SessionRow = {
        id: randomUUID(),
        user_id: user.id,
        status: GameSessionStatus.ACTIVE,
        tier: state.season.next_tier ?? drawTier(server.random),
        created_at: timestamp(state),
      };
      delete state.season.next_tier;
      state.game_sessions[row.id] = row;
      return sendItem(c, sessionOf(row));
    })
    .post('/games/:gameId/sessions/:id/actions', async (c) => {
      const user = requireUser(c);
      const row = requireSession(user, c.req.param('id'));
      const { step_id } = await bodyOf(c);
      if (step_id !== ROULETTE.steps[1]?.id) badRequest('This step cannot be taken now.');
      // A multiplier already drawn is sent again without charge, even when the game is over.
      if (row.multiplier === undefined) {
        // The prize was credited without a multiplier, so one bought now could no longer raise it.
        if (row.status !== GameSessionStatus.ACTIVE) {
          refuse(409, 'SESSION_COMPLETED', 'This game is over.');
        }
        payTickets(state, user, 'Multiplier', SPIN_COST);
        const drawn = MULTIPLIER_SECTIONS[Math.floor(server.random() * MULTIPLIER_SECTIONS.length)];
        // A preset wins over the draw, and 1 only stands in when the table gives nothing.
        row.multiplier = state.season.next_multiplier ?? drawn ?? 1;
        delete state.season.next_multiplier;
      }
      return sendItem(c, multiplierAction(row));
    })
    .post('/games/:gameId/sessions/:id/completion', (c) => {
      const row = requireSession(requireUser(c), c.req.param('id'));
      if (row.status === GameSessionStatus.ACTIVE) complete(state, row);
      return sendItem(c, sessionOf(row));
    });
}
