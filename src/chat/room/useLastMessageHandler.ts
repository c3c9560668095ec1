/*
 * Logs one event when a stretch of chatting opens and another when it closes. A ref holds whether
 * a stretch is open, so repeated calls to begin or end log nothing more. The caller opens it
 * through onMessageSent; going inactive, unmounting or the idle check closes it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { type ConversationMessage, MessageRole } from '@/chat/conversationRecords';
import { aboutChat } from '@/core/analytics/aboutChat';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAppState } from '@/core/device/appState';
import { SCREENS } from '@/core/navigation/screens';

const FIVE_MINUTES = 300_000;

interface LastMessageOptions {
  messages: readonly ConversationMessage[];
  chat: { id: string; tags: string[] } | undefined;
}

/**
 * Tells the recommendations where a stretch of chatting begins and ends: with its first message,
 * and when the user leaves the room or the app, or has written nothing for five minutes.
 */
export function useLastMessageHandler({ messages, chat }: LastMessageOptions) {
  const isStretchOpen = useRef(false);

  function log(
    event: typeof STATISTICS_EVENTS.FIRST_MESSAGE | typeof STATISTICS_EVENTS.LAST_MESSAGE,
  ) {
    StatisticsFactory.getInstance().logEvent({
      event,
      suggestEvent: { page_name: SCREENS.CHAT_ROOM, event: aboutChat(chat) },
    });
  }

  function begin() {
    if (isStretchOpen.current) return;
    isStretchOpen.current = true;
    log(STATISTICS_EVENTS.FIRST_MESSAGE);
  }

  function end() {
    if (!isStretchOpen.current) return;
    isStretchOpen.current = false;
    log(STATISTICS_EVENTS.LAST_MESSAGE);
  }

  // Lets the unmount cleanup and the timer log with the chat of the latest render, without naming
  // it as a dependency.
  const endNow = useEffectEvent(end);
  useAppState({ onInactive: end });
  useEffect(() => () => endNow(), []);
  useEffect(() => {
    // Each change of the messages restarts this interval, so the end can come late. If the list
    // last changed 10 s after the message, the check runs at 310 s; a message exactly 300 s old is
    // not yet over the limit and waits for the next check.
    const check = setInterval(() => {
      const sent = messages.find(({ role }) => role === MessageRole.user);
      if (sent && Date.now() - Date.parse(sent.created_at) > FIVE_MINUTES) endNow();
    }, FIVE_MINUTES);
    return () => clearInterval(check);
  }, [messages]);

  return { onMessageSent: begin };
}
