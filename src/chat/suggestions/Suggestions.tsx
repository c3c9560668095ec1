import type { SuggestedMessage } from '@/chat/conversationRecords';

import type { Suggestion } from './fetchSuggestions';
import { FirstMessageBubble } from './FirstMessageBubble';
import { SuggestMessage } from './SuggestMessage';

interface SuggestionsProps {
  /** Of the character's author, for the first message; the first one stands lowest. */
  recommended: readonly SuggestedMessage[];
  suggestions: readonly Suggestion[];
  onSendRecommended: (message: SuggestedMessage) => void;
  onSendSuggestion: (suggestion: Suggestion) => void;
  onEditSuggestion: (suggestion: Suggestion) => void;
}

/** What the user may send with a tap, below the newest message. */
export function Suggestions({ recommended, suggestions, ...on }: SuggestionsProps) {
  return (
    <>
      {[...recommended].reverse().map((message, index) => (
        <FirstMessageBubble
          key={message.id}
          testID="chat-first-message"
          text={message.message}
          index={index}
          onSend={() => on.onSendRecommended(message)}
        />
      ))}
      {suggestions.map((suggestion, index) => (
        <SuggestMessage
          key={suggestion.style}
          suggestion={suggestion}
          index={index}
          onSend={on.onSendSuggestion}
          onLongPress={on.onEditSuggestion}
        />
      ))}
    </>
  );
}
