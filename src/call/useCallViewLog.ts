import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import type { ConversationChat } from '@/chat/conversationRecords';
import type { StatisticsEventName } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';

/** Logs each time the user sees a screen of a call, once it is known whom they call. */
export function useCallViewLog(event: StatisticsEventName, chat?: ConversationChat): void {
  const chat_id = chat?.id;
  const chat_name = chat?.name;
  useFocusEffect(
    useCallback(() => {
      if (chat_id === undefined) return;
      StatisticsFactory.getInstance().logEvent({ event, properties: { chat_name, chat_id } });
    }, [event, chat_id, chat_name]),
  );
}
