/*
 * Keeps a stored count of sent messages for one conversation and acts on it. A "sent" event in the
 * room raises the count; the new value is logged if it is a milestone, and is handed to the lesson
 * and the notification prompt, which decide for themselves whether they are due. Nothing is logged
 * or shown until both the conversation and the stored count have loaded.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useGetConversation } from '@/chat/conversationQueries';
import { useRoomEvent } from '@/chat/roomEvents';
import { mixpanelStatistics } from '@/core/analytics/providers/mixpanelStatistics';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { getDeviceId } from '@/core/device/deviceId';
import { useStorageState } from '@/design/storedState/useStorageState';

import { LongPressLesson } from './LongPressLesson';
import { isMilestone } from './milestones';
import { NotificationPrompt } from './NotificationPrompt';

interface MessageCountProps {
  conversationId: string;
  /** The screen from which the room was opened. */
  entryPoint: string;
}

/** Counts what the user has sent here, and brings what is due at some counts. */
export function MessageCount({ conversationId, entryPoint }: MessageCountProps) {
  const { swipeIndex } = useLocalSearchParams<{ swipeIndex?: string }>();
  const { data: conversation } = useGetConversation(conversationId);
  const { data: user } = useAuthMe();
  // The key holds the conversation's id, so each conversation counts from its own 0.
  const [count, setCount, isLoading] = useStorageState({
    storageKeyName: `messageCount-${conversationId}`,
    initialValue: 0,
  });
  useRoomEvent(conversationId, 'sent', () => setCount((sent) => sent + 1));

  const chat = conversation?.chat;
  const character_id = chat?.id;
  const character_name = chat?.name;
  // Registers the character with Mixpanel so that later events carry it too; it waits for the id,
  // and runs again if the id or the name changes.
  useEffect(() => {
    if (character_id === undefined) return;
    mixpanelStatistics.getInstance()?.registerSuperProperties({ character_id, character_name });
  }, [character_id, character_name]);

  // Without a signed-in user's id the device's id takes its place, and swipe_index is left out
  // altogether when the route has none. As an effect event it reads current values without making
  // the effect below run for them.
  const log = useEffectEvent(async () => {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.CHAT_MESSAGE_BATCH,
      properties: {
        message_count: count,
        chat_id: character_id,
        chat_name: character_name,
        user_id: user?.id ?? (await getDeviceId()),
        screen: entryPoint,
        ...(swipeIndex !== undefined && { swipe_index: swipeIndex }),
      },
    });
  });
  // Without the wait for storage, the initial 0 could pass for a real count, and 0 is a milestone.
  const isKnown = conversation !== undefined && !isLoading;
  // Runs once everything is known and again for each new count: 10 is logged, 11 to 19 are not, 20
  // is. A failed log is dropped and doesn't disturb the chat.
  useEffect(() => {
    if (isKnown && isMilestone(count)) log().catch(() => undefined);
  }, [isKnown, count]);

  if (!isKnown) return null;
  return (
    <>
      <LongPressLesson count={count} />
      <NotificationPrompt count={count} conversation={conversation} />
    </>
  );
}
