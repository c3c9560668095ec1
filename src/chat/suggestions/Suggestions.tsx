/*
 * Lists two kinds of ready replies, the openers first and the requested suggestions below them,
 * and handles the taps on both. A tap goes through `sendMessage`, and its analytics event follows
 * only if that call returns a truthy value. A long press, offered on suggestions only, puts the
 * text into the composer instead.
 */
import { setChatInput } from '@/chat/composer/chatInput';
import { useGetConversation } from '@/chat/conversationQueries';
import type { SuggestedMessage } from '@/chat/conversationRecords';
import { useGetConversationMessages } from '@/chat/messageQueries';
import { outgoingMessages, sendMessage } from '@/chat/sending/sendMessage';
import { aboutChat } from '@/core/analytics/aboutChat';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useEntry } from '@/core/entryStore';
import { SCREENS } from '@/core/navigation/screens';

import type { Suggestion } from './fetchSuggestions';
import { FirstMessageBubble } from './FirstMessageBubble';
import { SuggestMessage } from './SuggestMessage';
import { firstReplies, spendSuggestions, useSuggestions } from './suggestReplies';

interface SuggestionsProps {
  conversationId: string;
  /** The screen from which the room was opened. */
  entryPoint: string;
}

/**
 * What the user may send with a tap, below the newest message: the author's first replies until
 * the user has said something, and the server's on request.
 */
export function Suggestions({ conversationId, entryPoint }: SuggestionsProps) {
  const { data: conversation } = useGetConversation(conversationId);
  const { messages } = useGetConversationMessages(conversationId);
  const outgoing = useEntry(outgoingMessages, conversationId);
  const suggestions = useSuggestions(conversationId);
  const chat = conversation?.chat;
  // An outgoing entry hides the openers at once, without waiting for `messages` to change.
  const openers = outgoing ? [] : firstReplies(conversation, messages);

  function sendFirstReply({ id, message, purpose }: SuggestedMessage) {
    // A falsy result ends it here, so such a tap is not logged.
    if (!sendMessage(conversationId, message)) return;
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

  // The suggestions are not cleared here: `AutoSuggestions` forgets them on the room's `sent`
  // event. The default for `text` is there for the type, since a suggestion without a text is
  // drawn as a skeleton that cannot be tapped.
  function sendSuggestion({ style, text = '' }: Suggestion) {
    if (!sendMessage(conversationId, text)) return;
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SUGGEST_MESSAGE,
      properties: { type: style, message: text, chatId: chat?.id },
    });
  }

  // This path does not call `sendMessage`, so it spends the suggestions itself.
  function editSuggestion({ style, text = '' }: Suggestion) {
    setChatInput(conversationId, text);
    spendSuggestions(conversationId);
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SUGGEST_MESSAGE_LONG_PRESS,
      properties: { type: style, message: text },
      suggestEvent: { page_name: SCREENS.CHAT_ROOM, event: aboutChat(chat) },
    });
  }

  // `reverse` works in place, hence the copy. With three openers the third gets index 0, so it
  // stands on top with the caption and enters first, while the first one gets index 2 and enters
  // last.
  return (
    <>
      {/* The first one stands lowest. */}
      {[...openers].reverse().map((reply, index) => (
        <FirstMessageBubble
          key={reply.id}
          testID="chat-first-message"
          text={reply.message}
          index={index}
          onSend={() => sendFirstReply(reply)}
        />
      ))}
      {suggestions.map((suggestion, index) => (
        <SuggestMessage
          key={suggestion.style}
          suggestion={suggestion}
          index={index}
          onSend={sendSuggestion}
          onLongPress={editSuggestion}
        />
      ))}
    </>
  );
}
