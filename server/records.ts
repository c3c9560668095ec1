import type { Persona } from '@/characters/personas/personaRecords';
import type { ResponseMode } from '@/chat/conversationRecords';
import type { AuthMeUser } from '@/core/auth/authRecords';

/** What the server keeps of a user; unread marks are worked out when asked for. */
export interface UserRow extends Omit<AuthMeUser, 'activity_status'> {
  provider_account_id: string;
  email: string;
  net_purchase_amount: number;
  /** May change settings that hold for everyone. */
  is_operator: boolean;
  referral_code: string;
  /** The code of the friend who invited them, once entered. */
  referrer_code: string;
  /** The last day, in the user's own time zone, on which the daily reward was paid. */
  rewarded_on: string;
}

export interface TokenRow {
  kind: 'access' | 'refresh';
  user_id: string;
  /** Shared by all tokens that came from one sign-in. */
  session_id: string;
  expires_at: number;
  /** The refresh token that this one replaces: good until this one is used, in case the answer got lost. */
  replaces?: string;
}

export interface AbtRow {
  group: string;
  status: 'active' | 'inactive';
}

export interface Config {
  daily_point: number;
  failure_alert_status: string;
  media_generation_image_cost: number;
  multi_chat_max_character_count: number;
  geo: { country?: string; region?: string; city?: string };
}

/** One entry of a user's ledger. */
export interface PointRow {
  id: string;
  user_id: string;
  currency_code: 'kep' | 'message' | 'event_ticket';
  name: string;
  /** Positive is credited, negative is spent. */
  total_amount: number;
  /** What is unspent of a credit. */
  left: number;
  created_at: string;
  expired_at?: string;
}

export interface PersonaRow extends Persona {
  user_id: string;
}

export interface ConversationRow {
  id: string;
  user_id: string;
  chat_id: string;
  name: string;
  /** As it was when the conversation began. */
  persona: Persona;
  response_mode: ResponseMode;
  affection: {
    stage: number;
    /** 0 to 100 within the stage. */
    rate: number;
    /** When each stage before this one was completed. */
    obtained_at: string[];
  };
  created_at: string;
}

/** A reply that is being written: its text stands, and time reveals it. */
export interface ReplyRow {
  conversation_id: string;
  text: string;
  started_at: number;
  ms_per_character: number;
  /** How much closer it brings the two; 0 for another version of a reply. */
  warmth: number;
}

/** What others see of a person who makes characters. */
export interface CreatorRow {
  id: string;
  handle: string;
  nickname: string;
  media?: { profile?: { url: string } | null } | null;
  /** Those who follow from elsewhere; follows of this server's users come on top. */
  follower_count: number;
}

/** One person's mark on a chat or on another person. */
export interface MarkRow {
  user_id: string;
  target_id: string;
  created_at: string;
}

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
