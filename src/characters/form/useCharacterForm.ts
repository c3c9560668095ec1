import { useState } from 'react';

import { useGetChatCharacter } from '@/chat/chatQueries';
import type { ChatDraft } from '@/chat/chatRecords';

import {
  CHARACTER_FIELD_MAX_LENGTHS,
  changesOfDraft,
  type CharacterFormState,
  formOfCharacter,
  INITIAL_CHARACTER_STATE,
  isFormValid,
  type LimitedField,
} from './characterForm';

interface CharacterFormOptions {
  chatId?: string;
  characterId?: string;
}

/** The fields of a new character, or of the one given. */
export function useCharacterForm({ chatId = '', characterId = '' }: CharacterFormOptions) {
  const { data, isFetchedAfterMount, isSuccess } = useGetChatCharacter(chatId, characterId);
  const [isReady, setReady] = useState(chatId === '' || characterId === '');
  if (!isReady && isFetchedAfterMount && isSuccess) setReady(true);

  const [draft, setDraft] = useState<ChatDraft>();
  const [drafted, setDrafted] = useState<CharacterFormState>();
  const [typed, setTyped] = useState<CharacterFormState>();
  // Until the user changes something, the form follows the record.
  const start = drafted ?? (data ? formOfCharacter(data.item) : INITIAL_CHARACTER_STATE);
  const state = typed ?? start;

  return {
    state,
    /** Nobody may type into fields that the stored character has yet to fill. */
    isReady,
    isValid: isFormValid(state),
    setFormField: (change: Partial<CharacterFormState>) =>
      setTyped((current) => ({ ...(current ?? start), ...change })),
    /** The last draft that the form was filled with. */
    draft,
    fillWithDraft: (taken: ChatDraft) => {
      setDraft(taken);
      setDrafted({ ...state, ...changesOfDraft(taken.character_info) });
      setTyped(undefined);
    },
    /** A text that came in longer than people may write stays whole. */
    maxLengthOf: (field: LimitedField) =>
      Math.max(CHARACTER_FIELD_MAX_LENGTHS[field], start[field].length),
  };
}
