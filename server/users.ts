/*
 * Keeps the users in the state and turns a sign-in identity into one of them. findOrCreateUser
 * looks for a known account and otherwise has createUser store a row with a free handle, default
 * personas and welcome credits. meOf goes the other way: it strips a row of what the server keeps
 * to itself and adds the unread marks, worked out from conversations and notifications.
 */
import { randomBytes } from 'node:crypto';

import { type AuthMeUser, UserStatus } from '@/core/auth/authRecords';

import { timestamp } from './clock';
import { conversationsOf } from './conversationStore';
import { credit } from './ledger';
import { hasUnreadNotification } from './notificationStore';
import { addToPast } from './past';
import { createDefaultPersonas } from './personas';
import type { Identity } from './signInTokens';
import { declareSlice, type State } from './state';

/** What the server keeps of a user; unread marks are worked out when asked for. */
export interface UserRow extends Omit<AuthMeUser, 'activity_status'> {
  /**
   * Together with account_provider this identifies the account at sign-in; the email plays no part
   * in it.
   */
  provider_account_id: string;
  email: string;
  /**
   * Stored flat here, but meOf hands it out inside activity_status.
   */
  net_purchase_amount: number;
  /** May change settings that hold for everyone. */
  is_operator: boolean;
  referral_code: string;
  /** The code of the friend who invited them, once entered. */
  referrer_code: string;
  /** The last day, in the user's own time zone, on which the daily reward was paid. */
  rewarded_on: string;
}

/**
 * Merges the slice into the State type, while declareSlice below supplies its empty start; the two
 * must agree on the name and shape.
 */
declare module './state' {
  interface State {
    users: Record<string, UserRow>;
  }
}
declareSlice('users', () => ({}));

// Overwrites fields of a user who exists already, such as the purchase amount of 0 that createUser
// sets.
addToPast('account', ({ user, ago }) => {
  user.handle = 'kitlarsen';
  user.created_at = ago(5100);
  user.media = { profile: { id: 'kit-profile', url: '/creators/kitlarsen.webp', type: 'image' } };
  user.net_purchase_amount = 8997;
});

/** Enough for an evening of talk. */
const WELCOME_KEPS = 1500;
/**
 * Credited once per user, since createUser runs only when no account matches.
 */
const WELCOME_MESSAGES = 30;
const WELCOME_TICKETS = 30;

/**
 * Users and creators share one set of handles. The comparison is exact, so upper and lower case
 * differ.
 */
export function isHandleTaken(state: State, handle: string): boolean {
  const people = [...Object.values(state.users), ...Object.values(state.creators)];
  return people.some((each) => each.handle === handle);
}

/**
 * NFKD splits an accented letter into letter and accent, and the filter then drops the accent:
 * "José Núñez" becomes "josenunez", or "josenunez2" if that is taken. A name without Latin letters
 * or digits leaves nothing and becomes "user".
 */
function freeHandle(state: State, name: string): string {
  const letters = name
    .normalize('NFKD')
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '');
  // The limit of 16 holds for the base alone; a number after it makes the handle longer.
  const base = letters.slice(0, 16) || 'user';
  for (let number = 1; ; number++) {
    const handle = number === 1 ? base : `${base}${number}`;
    if (!isHandleTaken(state, handle)) return handle;
  }
}

function createUser(state: State, identity: Identity, language: string): UserRow {
  const user: UserRow = {
    id: identity.userId,
    name: identity.name,
    nickname: identity.name.split(' ')[0] ?? identity.name,
    handle: freeHandle(state, identity.name),
    gender: 'none',
    language_code: language,
    created_at: timestamp(state),
    account_provider: identity.provider,
    provider_account_id: identity.id,
    email: identity.email,
    status: UserStatus.ACTIVE,
    is_free: false,
    is_operator: false,
    net_purchase_amount: 0,
    nsfw_opt_in: false,
    rewarded_on: '',
    referral_code: randomBytes(4).toString('hex').toUpperCase(),
    referrer_code: '',
  };
  // Stored before the personas and credits are made, since credit gets only the id and not the
  // row.
  state.users[user.id] = user;
  createDefaultPersonas(state, user);
  credit(state, user.id, { currency: 'kep', name: 'Welcome gift', amount: WELCOME_KEPS });
  credit(state, user.id, { currency: 'message', name: 'Free messages', amount: WELCOME_MESSAGES });
  credit(state, user.id, {
    currency: 'event_ticket',
    name: 'Welcome gift',
    amount: WELCOME_TICKETS,
  });
  return user;
}

/**
 * Provider and id must both match, so the same id at two providers means two users. The language
 * counts only for a new user; a known one keeps the stored language_code.
 */
export function findOrCreateUser(state: State, identity: Identity, language = 'en') {
  const user = Object.values(state.users).find(
    (each) =>
      each.account_provider === identity.provider && each.provider_account_id === identity.id,
  );
  return { user: user ?? createUser(state, identity, language), isNew: !user };
}

/** The user's record as the app reads it. */
export function meOf(state: State, user: UserRow): AuthMeUser {
  // Whatever is not named here goes out to the app through the rest, so a new private field of
  // UserRow has to be added to this list.
  const {
    provider_account_id: _account,
    email: _email,
    is_operator: _operator,
    rewarded_on: _rewarded,
    referral_code: _code,
    referrer_code: _referrer,
    net_purchase_amount,
    ...shown
  } = user;
  // A conversation counts as unread when its last message has a status other than "active"; one
  // without messages does not count.
  return {
    ...shown,
    activity_status: {
      has_unread_conversation_message: conversationsOf(state, user.id).some(
        ({ last_message }) => last_message && last_message.status !== 'active',
      ),
      has_unread_notification: hasUnreadNotification(state, user.id),
      net_purchase_amount,
    },
  };
}
