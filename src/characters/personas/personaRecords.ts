import type { Gender, MediaProfile } from '@/core/records';

/** The role that the user plays in a conversation. */
export interface Persona {
  id: string;
  name: string;
  description: string;
  gender: Gender;
  /** 0 and absent both mean that no age is given. */
  age?: number | null;
  job?: string | null;
  media?: { profile?: MediaProfile | null } | null;
  is_default: boolean;
  /** A bought slot that was never filled in. */
  is_empty: boolean;
  /** Position in the user's list; 0 is the default persona. */
  order: number;
}

export interface PersonaUpdate {
  name: string;
  description: string;
  gender: Gender;
  age?: number;
  job?: string;
}
