import { router } from 'expo-router';
import { useState } from 'react';

import {
  fetchUserChat,
  useCreateChatCharacter,
  useCreatePendingChat,
  useUpdateChatCharacter,
  useUpdateChatTemporary,
} from '@/chat/chatQueries';
import { type ChatCreateFlow, type ChatDraft, ChatType } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { afterMove, markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { failureOf } from '@/core/network/failure';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { showToast } from '@/design/toasts/toast';

import {
  buildCharacterDTO,
  type CharacterDTO,
  type CharacterFormState,
  chatOfCharacter,
  storyOfDraft,
} from './characterForm';

interface CharacterSubmitOptions {
  form: CharacterFormState;
  /** Brings the beginning of a new chat along. */
  draft?: ChatDraft;
  /** The chat that the character belongs to, or will join; a new character gets one of its own. */
  chatId?: string;
  /** The character to change. */
  characterId?: string;
  chatType?: ChatType;
  flow?: ChatCreateFlow;
}

/** What an earlier try has left on the server: the next one goes on from there. */
interface Made {
  chatId?: string;
  characterId?: string;
}

const logCreation = (properties: {
  chatType: ChatType;
  chatId?: string;
  characterCount?: number;
}) =>
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_CHAT_CHARACTER_CREATE_CONFIRM,
    properties,
  });

/** The way of a filled form to the server, and on to the next screen. */
export function useCharacterSubmit({
  form,
  draft,
  chatId,
  characterId,
  chatType = ChatType.SINGLE,
  flow,
}: CharacterSubmitOptions) {
  const { mutateAsync: createChat } = useCreatePendingChat();
  const { mutateAsync: updateChat } = useUpdateChatTemporary();
  const { mutateAsync: createCharacter } = useCreateChatCharacter();
  const { mutateAsync: updateCharacter } = useUpdateChatCharacter();
  const [made, setMade] = useState<Made>({});

  async function openChat(character: CharacterDTO): Promise<string> {
    const { item } = await createChat(chatOfCharacter(character));
    setMade({ chatId: item.id });
    return item.id;
  }

  async function storeCharacter(chat: string, character: CharacterDTO): Promise<string> {
    if (made.characterId) {
      await updateCharacter({ chatId: chat, characterId: made.characterId, body: character });
      return made.characterId;
    }
    const { item } = await createCharacter({ chatId: chat, body: character });
    setMade((before) => ({ ...before, characterId: item.id }));
    return item.id;
  }

  /** Each gives the way on, for when the user is still there. */
  async function edit(chat: string, edited: string, character: CharacterDTO) {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CHAT_CHARACTER_UPDATE_CONFIRM,
      properties: { chatId: chat, characterId: edited, chatType },
    });
    await updateCharacter({ chatId: chat, characterId: edited, body: character });
    return () => router.back();
  }

  async function addTo(chat: string, character: CharacterDTO) {
    // Read first: the list that is sent replaces the one that the chat has.
    const { type, characters = [] } = (await fetchUserChat(chat)).item;
    const added = await storeCharacter(chat, character);
    const character_ids = [...new Set([...characters.map(({ id }) => id), added])];
    await updateChat({ chatId: chat, body: { character_ids, type } });
    logCreation({ chatId: chat, characterCount: character_ids.length, chatType: type });
    return () => router.back();
  }

  async function createWithChat(character: CharacterDTO) {
    logCreation({ chatType: ChatType.SINGLE });
    const isLater = made.chatId !== undefined;
    const chat = made.chatId ?? (await openChat(character));
    const created = await storeCharacter(chat, character);
    await updateChat({
      chatId: chat,
      body: {
        character_ids: [created],
        type: ChatType.SINGLE,
        ...(draft && storyOfDraft(draft, character)),
        ...(isLater && { sub_title: '', ...chatOfCharacter(character) }),
      },
    });
    return () => {
      const params = { chatId: chat, characterId: created, ...(flow && { flow }) };
      afterMove(() =>
        router.push({
          pathname: SCREENS.WORLD_DETAIL,
          params: { chatId: chat, from: SCREENS.CREATE_CHARACTER },
        }),
      );
      // Whoever comes back from the world's page finds the character as it is stored.
      router.replace({ pathname: SCREENS.CREATE_CHARACTER, params });
    };
  }

  function store(): Promise<() => void> {
    const character = buildCharacterDTO(form);
    if (!chatId) return createWithChat(character);
    return characterId ? edit(chatId, characterId, character) : addTo(chatId, character);
  }

  function tellFailure(error: unknown) {
    const { kind, status, message } = failureOf(error);
    if (status === 404) setMade({}); // deleted meanwhile
    if (kind === 'other') logFailure('Saving a character failed', error);
    else showToast({ type: 'customErrorToast', text1: message || 'error' });
  }

  const submission = useOneAtATime(() => {
    const here = markHere();
    return store().then(
      (goOn) => here.whenBack(goOn),
      (error: unknown) => here.ifSameUser(() => tellFailure(error)),
    );
  });
  return { submit: submission.run, isSubmitting: submission.isRunning };
}
