import type { ChatCharacter } from '@/chat/chatRecords';

/** What a character does and says when the reply composer answers for them. */
export interface Voice {
  /** Narration, without asterisks. */
  gestures: string[];
  lines: string[];
  questions: string[];
}

export interface SeedCharacter extends Omit<ChatCharacter, 'character_media'> {
  voice: Voice;
}

export interface SeedChat {
  id: string;
  /** The creator's handle. */
  creator: string;
  name: string;
  sub_title: string;
  biography: string;
  intro: string;
  first_message: string[];
  world?: string;
  tags: string[];
  characters: SeedCharacter[];
  /** What the user could say first, by purpose. */
  suggestions: { purpose: string; message: string }[];
  likes: number;
  conversations: number;
  messages: number;
  created_at: string;
}
