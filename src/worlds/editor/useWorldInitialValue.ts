import { useState } from 'react';

import { useCharacterDraft } from '@/characters/draft/characterDraft';
import { type Chat, ChatType } from '@/chat/chatRecords';

import { unsavedWorlds } from './unsavedWorlds';
import {
  isUnwritten,
  toWorldForm,
  withDraft,
  WORLD_MAX_LENGTHS,
  type WorldField,
  type WorldForm,
  type WorldFormValues,
} from './worldForm';

/** What the author has typed and chosen: from the chat as it was first read, never again from it. */
export function useWorldInitialValue(chat: Chat) {
  const [form, setForm] = useState(() => unsavedWorlds.of(chat)?.form ?? toWorldForm(chat));
  /** Texts that came with the form may be longer than the rules, and stay so. */
  const [given, setGiven] = useState(form.texts);
  const [draft] = useCharacterDraft();

  const isWaiting = chat.type === ChatType.MULTI && isUnwritten(given);
  if (isWaiting && draft) {
    const texts = withDraft(form.texts, draft);
    // Only a draft that holds a world ends the wait.
    if (!isUnwritten(texts)) {
      setGiven(texts);
      setForm({ ...form, texts });
    }
  }

  return {
    form,
    change: (changes: Partial<WorldForm>) => setForm((now) => ({ ...now, ...changes })),
    addTag: (tag: string) => setForm((now) => ({ ...now, tags: [...new Set([...now.tags, tag])] })),
    changeTexts: (changes: Partial<WorldFormValues>) =>
      setForm((now) => ({ ...now, texts: { ...now.texts, ...changes } })),
    limitOf: (field: WorldField) => Math.max(WORLD_MAX_LENGTHS[field], given[field].length),
  };
}
