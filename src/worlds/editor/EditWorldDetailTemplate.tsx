import { Redirect } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { ChatStatus } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { SCREENS } from '@/core/navigation/screens';
import { WorldDetailLoading } from '@/worlds/detail/WorldDetailLoading';

import { useEditedChat } from './useEditedChat';
import { WorldEditTab } from './WorldEditTab';

interface EditWorldDetailTemplateProps {
  chatId: string;
  /** Where the editor was opened from. */
  from?: string;
  /** Set while the editor is a step on the way to a new character. */
  flow?: string;
}

export function EditWorldDetailTemplate({ chatId, from, flow }: EditWorldDetailTemplateProps) {
  const chat = useEditedChat(chatId);

  const logView = useEffectEvent(() =>
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.VIEW_WORLD_DETAIL,
      properties: { chat_id: chatId, from },
    }),
  );
  useEffect(() => logView(), []);

  if (!chat) return <WorldDetailLoading />;
  // Nothing moves in a chat that is being reviewed.
  if (chat.status === ChatStatus.PROCESSING) {
    return <Redirect href={{ pathname: SCREENS.WORLD_DETAIL, params: { chatId } }} />;
  }
  return <WorldEditTab chat={chat} flow={flow} />;
}
