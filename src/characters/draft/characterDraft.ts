import type { ChatDraft } from '@/chat/chatRecords';
import { useQueryState } from '@/core/network/useQueryState';

/**
 * A character and its world, as written from a description. The world's editor copies its part;
 * the character's form takes the rest and clears the entry.
 */
export const useCharacterDraft = () =>
  useQueryState<ChatDraft | null>({ key: ['character-generate'], initialValue: null });
