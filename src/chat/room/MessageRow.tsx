/*
 * Chooses the bubble for one row from the message's status, type, content and role. The checks run
 * from the most special case to the plainest, and the first match wins, so their order matters.
 * Taps aren't handled here: they go out as room events, for whichever component listens.
 */
import { ActionBubble } from '@/chat/bubbles/ActionBubble';
import { StreamingBubble } from '@/chat/bubbles/StreamingBubble';
import { SystemBubble } from '@/chat/bubbles/SystemBubble';
import { UserBubble } from '@/chat/bubbles/UserBubble';
import {
  MessageContentType,
  MessageRole,
  MessageStatus,
  MessageType,
} from '@/chat/conversationRecords';
import { LevelUpCard } from '@/chat/levelUp/LevelUpCard';
import { isPending } from '@/chat/messageHistory';
import { tellRoom } from '@/chat/roomEvents';
import { reveals } from '@/chat/stream/reveal';
import { useEntry } from '@/core/entryStore';

import { RoomPersona } from './RoomPersona';
import type { RoomRow } from './roomRows';

export function MessageRow({ message, isLast, isRegenerable }: RoomRow) {
  const { id, conversation_id, content, status } = message;
  const reveal = useEntry(reveals, id);
  // Undefined, not a function that does nothing, so the bubble can tell that there is no refresh
  // to offer.
  const onRefresh = isRegenerable ? () => tellRoom(conversation_id, 'regenerate') : undefined;

  const onLongPress = () => tellRoom(conversation_id, 'held', id);

  // Comes before the role and type, so a failed message shows as an error whatever it was, and its
  // content is left out.
  if (status === MessageStatus.FAILED) {
    return <SystemBubble text="" isError />;
  }
  if (message.type === MessageType.NOTIFICATION) return <LevelUpCard message={message} />;
  // Asterisks are removed wherever they stand: "*She waves*" becomes "She waves".
  if (message.content_type === MessageContentType.background_text) {
    return (
      <>
        <ActionBubble text={content.replaceAll('*', '')} />
        <RoomPersona conversationId={conversation_id} />
      </>
    );
  }
  if (message.role === MessageRole.user)
    return <UserBubble text={content} onLongPress={onLongPress} />;
  // A finished record isn't enough to leave the streaming bubble: while its reveal is still
  // running, switching would show the rest of the text at once. This bubble gets no long press;
  // the finished one does.
  if (isPending(message) || (reveal && !reveal.isOver)) {
    return (
      <StreamingBubble
        conversationId={conversation_id}
        messageId={id}
        reveal={reveal}
        isLast={isLast}
        onRefresh={onRefresh}
      />
    );
  }
  return <SystemBubble text={content} onRefresh={onRefresh} onLongPress={onLongPress} />;
}
