/** What the server says of a call. */
export const MidnightCallSessionStatus = {
  /** Nobody has said anything yet. */
  READY: 'ready',
  ACTIVE: 'active',
  /** The server has ended it. */
  COMPLETED: 'completed',
  FAILED: 'failed',
  /** The user has ended it. */
  TERMINATED: 'terminated',
  DELETED: 'deleted',
} as const;
export type MidnightCallSessionStatus =
  (typeof MidnightCallSessionStatus)[keyof typeof MidnightCallSessionStatus];

export const isSessionAlive = (status?: MidnightCallSessionStatus): boolean =>
  status === MidnightCallSessionStatus.READY || status === MidnightCallSessionStatus.ACTIVE;

/** Where a call is, as the app sees it. */
export const MidnightCallPhase = {
  ENTRY: 'entry',
  GREETING: 'greeting',
  /** The user may speak. */
  READY: 'ready',
  USER_SPEAKING: 'user_speaking',
  USER_VOICE_SENT: 'user_voice_sent',
  PROCESSING: 'processing',
  AI_SPEAKING: 'ai_speaking',
  TIME_UP: 'time_up',
  INSUFFICIENT_KEPS: 'insufficient_keps',
  DISCONNECTED: 'disconnected',
  ERROR: 'error',
} as const;
export type MidnightCallPhase = (typeof MidnightCallPhase)[keyof typeof MidnightCallPhase];

export interface MidnightCallSession {
  id: string;
  status: MidnightCallSessionStatus;
  /** The character's greeting; its `url` is a whole address. */
  first_message?: { url: string; content: string } | null;
}

/** What the user has said in one turn. */
export interface MidnightCallMessage {
  session_id: string;
  action: 'next';
  message: { role: 'user'; content_type: 'audio'; content: string };
  media_duration_ms: number;
}

/** What the character answers; its `url` is a path below the address of all media. */
export interface MidnightCallReply {
  content: string;
  media: { audio: { url: string; duration_ms: number } };
}
