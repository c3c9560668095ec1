import { StyleSheet } from 'react-native';

import { ConversationPersonaCard } from '@/characters/personas/ConversationPersonaCard';
import { ActionBubble } from '@/chat/bubbles/ActionBubble';
import { StreamingBubble } from '@/chat/bubbles/StreamingBubble';
import { SystemBubble } from '@/chat/bubbles/SystemBubble';
import { UserBubble } from '@/chat/bubbles/UserBubble';
import { MessageContentType, MessageRole, MessageStatus } from '@/chat/conversationRecords';
import { isPending } from '@/chat/messageHistory';
import { reveals } from '@/chat/stream/reveal';
import { useEntry } from '@/core/entryStore';
import { colors } from '@/design/colors';

import type { RoomRow } from './roomRows';

const pink = { textColor: colors.primary.pink, iconColor: colors.primary.pink };

export function MessageRow({ message, persona, isLast, onRefresh }: RoomRow) {
  const { id, conversation_id, content, status } = message;
  const reveal = useEntry(reveals, id);

  if (status === MessageStatus.FAILED) {
    return <SystemBubble text="" isError />;
  }
  if (message.content_type === MessageContentType.background_text) {
    return (
      <>
        <ActionBubble text={content.replaceAll('*', '')} />
        {persona && (
          <ConversationPersonaCard persona={persona} style={styles.persona} headerColor={pink} />
        )}
      </>
    );
  }
  if (message.role === MessageRole.user) return <UserBubble text={content} />;
  // A reply that was read in this visit stays as it was revealed.
  if (isPending(message) || reveal) {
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
  return <SystemBubble text={content} onRefresh={onRefresh} />;
}

const styles = StyleSheet.create({
  persona: { alignSelf: 'center', backgroundColor: 'transparent' },
});
