import { router } from 'expo-router';

import { ChatCreateFlow } from '@/chat/chatRecords';
import { SCREENS } from '@/core/navigation/screens';

export function openWorldEditor(chatId: string, from?: string) {
  // The second step of whoever has just made the character.
  const flow = from === SCREENS.CREATE_CHARACTER ? ChatCreateFlow.SINGLE : undefined;
  router.push({ pathname: SCREENS.EDIT_WORLD_DETAIL, params: { chatId, from, flow } });
}
