/*
 * Holds the reply suggestions of one room in component state and gives the screen the functions to
 * ask for, send or edit them. A request shows placeholders first, then the written replies,
 * provided the placeholders still stand. Whatever is sent goes through send, which clears the set
 * and permits a new one only if onSend accepts the text; the tap is logged after that.
 */
import { useState } from 'react';

import { setChatInput } from '@/chat/composer/chatInput';
import type { Conversation, SuggestedMessage } from '@/chat/conversationRecords';
import { aboutChat } from '@/core/analytics/aboutChat';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';

import { fetchSuggestions, type Suggestion, SUGGESTION_STYLES } from './fetchSuggestions';

const NONE: readonly Suggestion[] = [];

interface SuggestMessageOptions {
  conversationId: string;
  conversation: Conversation | undefined;
  /** The screen from which the room was opened. */
  entryPoint: string;
  /** Nothing is under way, and there is something to answer. */
  mayAnswer: boolean;
  /**
   * Returns whether the text was accepted. On false the suggestions stay as they are and no tap is
   * logged.
   */
  onSend: (text: string) => boolean;
}

/** Replies that the user may send with a tap: the author's first ones, and the server's on request. */
export function useSuggestMessage(options: SuggestMessageOptions) {
  const { conversationId, conversation, entryPoint, mayAnswer, onSend } = options;
  const [suggestions, setSuggestions] = useState(NONE);
  /** One set until the next message. */
  const [isUsed, setUsed] = useState(false);
  const canSuggest = mayAnswer && !isUsed;

  const chat = conversation?.chat;

  async function handlePressSuggestMsg() {
    if (!canSuggest) return;
    // The identity of this array marks the request. If send or editSuggestion has put NONE in its
    // place before the answer comes, the comparison below fails and the late replies are dropped.
    const placeholders: readonly Suggestion[] = SUGGESTION_STYLES.map((style) => ({ style }));
    setUsed(true);
    setSuggestions(placeholders);
    const written = await fetchSuggestions(conversationId).catch((error: unknown) => {
      logFailure('Asking for reply suggestions failed', error);
      return NONE;
    });
    // By now the user may have sent something else.
    setSuggestions((current) => (current === placeholders ? written : current));
    // A failed request also arrives here as an empty list, so the user may ask again without
    // having to send a message first.
    if (written.length === 0) setUsed(false);
  }

  /** Sends any text; the suggestions have then served their purpose. */
  function send(text: string): boolean {
    if (!onSend(text)) return false;
    setSuggestions(NONE);
    setUsed(false);
    return true;
  }

  function sendSuggestion({ style, text = '' }: Suggestion) {
    if (!send(text)) return;
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SUGGEST_MESSAGE,
      properties: { type: style, message: text, chatId: chat?.id },
    });
  }

  // Moves the text into the composer instead of sending it. isUsed stays true, so no second set
  // can be asked for until a message has really been sent.
  function editSuggestion({ style, text = '' }: Suggestion) {
    setChatInput(conversationId, text);
    setSuggestions(NONE);
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SUGGEST_MESSAGE_LONG_PRESS,
      properties: { type: style, message: text },
      suggestEvent: { page_name: SCREENS.CHAT_ROOM, event: aboutChat(chat) },
    });
  }

  function sendRecommended({ id, message, purpose }: SuggestedMessage) {
    if (!send(message)) return;
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_GUIDE_MESSAGE,
      properties: {
        chat_id: chat?.id,
        chat_name: chat?.name,
        message,
        id,
        purpose,
        screen: entryPoint,
      },
      suggestEvent: { page_name: entryPoint, event: aboutChat(chat) },
    });
  }

  return {
    suggestions,
    canSuggest,
    handlePressSuggestMsg,
    send,
    sendSuggestion,
    editSuggestion,
    sendRecommended,
  };
}
