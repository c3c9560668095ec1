/*
 * Turns room events, app state and a timer into a pair of log entries around each stretch of
 * chatting. One ref holds whether a stretch is open: a sent message opens it, and the several ways
 * of ending all go through the same function, which closes it. It renders nothing.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { useGetConversation } from '@/chat/conversationQueries';
import { MessageRole } from '@/chat/conversationRecords';
import { useGetConversationMessages } from '@/chat/messageQueries';
import { useRoomEvent } from '@/chat/roomEvents';
import { aboutChat } from '@/core/analytics/aboutChat';
import { mixpanelStatistics } from '@/core/analytics/providers/mixpanelStatistics';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAppState } from '@/core/device/appState';
import { SCREENS } from '@/core/navigation/screens';
import { clock } from '@/platform/clock';

/**
 * Serves as both the limit and the checking interval. A check at exactly five minutes doesn't end
 * the stretch, as the age must be greater; the next one comes five minutes later.
 */
const FIVE_MINUTES = 300_000;

/**
 * Counts sent messages, and tells the recommendations where a stretch of chatting begins and ends:
 * with its first message, and when the user leaves the room or the app, or has written nothing for
 * five minutes.
 */
export function ChattingLog({ conversationId }: { conversationId: string }) {
  const { data: conversation } = useGetConversation(conversationId);
  const { messages } = useGetConversationMessages(conversationId);
  const isStretchOpen = useRef(false);

  function log(
    event: typeof STATISTICS_EVENTS.FIRST_MESSAGE | typeof STATISTICS_EVENTS.LAST_MESSAGE,
  ) {
    StatisticsFactory.getInstance().logEvent({
      event,
      suggestEvent: { page_name: SCREENS.CHAT_ROOM, event: aboutChat(conversation?.chat) },
    });
  }

  function end() {
    // Several endings can follow one another, such as five quiet minutes and then leaving the
    // room. Only the first finds the stretch open and logs it.
    if (!isStretchOpen.current) return;
    isStretchOpen.current = false;
    log(STATISTICS_EVENTS.LAST_MESSAGE);
  }

  useRoomEvent(conversationId, 'sent', () => {
    // Every sent message adds to the total, also those within an open stretch.
    void mixpanelStatistics.increment('total_chat_count', 1);
    if (isStretchOpen.current) return;
    isStretchOpen.current = true;
    log(STATISTICS_EVENTS.FIRST_MESSAGE);
  });

  // Lets the cleanup and the timer below call the latest version, with the current conversation,
  // without listing it as a dependency.
  const endNow = useEffectEvent(end);
  useAppState({ onInactive: end });
  useEffect(() => () => endNow(), []);
  useEffect(() => {
    const check = setInterval(() => {
      // Takes the first user message in the list, which is the latest one only as long as the list
      // runs newest first.
      const sent = messages?.find(({ role }) => role === MessageRole.user);
      if (sent && clock.now() - Date.parse(sent.created_at) > FIVE_MINUTES) endNow();
    }, FIVE_MINUTES);
    return () => clearInterval(check);
  }, [messages]);

  return null;
}
