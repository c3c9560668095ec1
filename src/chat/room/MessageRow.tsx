import { ActionBubble } from '@/chat/bubbles/ActionBubble';
import { AnimationBubble } from '@/chat/bubbles/AnimationBubble';
import { SystemBubble } from '@/chat/bubbles/SystemBubble';
import { UserBubble } from '@/chat/bubbles/UserBubble';
import {
  type ConversationMessage,
  MessageContentType,
  MessageRole,
  MessageStatus,
} from '@/chat/conversationRecords';
import { isPending } from '@/chat/messageHistory';
import { reveals } from '@/chat/stream/reveal';

export function MessageRow({ message, isNewest }: { message: ConversationMessage; isNewest: boolean }) {
  const { id, content, created_at, status, role } = message;
  (globalThis as any).renders = ((globalThis as any).renders ?? 0) + 1;
  if (status === MessageStatus.FAILED) return <SystemBubble text="" isError createdAt={created_at} />;
  if (message.content_type === MessageContentType.background_text) {
    return <ActionBubble text={content.replaceAll('*', '')} />;
  }
  if (role === MessageRole.user) return <UserBubble text={content} createdAt={created_at} />;
  if (isPending(message) || reveals.get(id)) {
    return <AnimationBubble messageId={id} createdAt={created_at} onRefresh={isNewest ? () => {} : undefined} />;
  }
  return <SystemBubble text={content} createdAt={created_at} onRefresh={isNewest ? () => {} : undefined} />;
}
