import { followReply, replyTroubles } from '@/chat/stream/followReply';
import { useEntry } from '@/core/entryStore';

import { AnimationBubble } from './AnimationBubble';
import { StreamingError } from './StreamingError';

interface StreamingBubbleProps {
  conversationId: string;
  messageId: string;
  onRefresh?: () => void;
}

/** A reply while it is written and revealed, with the way out when it cannot be read. */
export function StreamingBubble({ conversationId, messageId, onRefresh }: StreamingBubbleProps) {
  const trouble = useEntry(replyTroubles, messageId);
  const tryAgain = () => followReply(conversationId, messageId);

  return (
    <>
      <AnimationBubble
        messageId={messageId}
        isError={trouble !== undefined}
        onRefresh={onRefresh}
      />
      {trouble && <StreamingError type={trouble} onPress={tryAgain} onClose={tryAgain} />}
    </>
  );
}
