/*
 * Draws one message in the bubble of its kind, testing for narration before the role.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { ActionBubble } from '@/chat/bubbles/ActionBubble';
import { SystemBubble } from '@/chat/bubbles/SystemBubble';
import { UserBubble } from '@/chat/bubbles/UserBubble';
import {
  type ConversationMessage,
  MessageContentType,
  MessageRole,
} from '@/chat/conversationRecords';

export const isNarration = ({ content_type }: ConversationMessage) =>
  content_type === MessageContentType.background_text;

interface StoryMessageProps {
  message: ConversationMessage;
  /** Of the bubble; narration has none. */
  style?: StyleProp<ViewStyle>;
}

/** A message to read: nothing can be done with it. */
export function StoryMessage({ message, style }: StoryMessageProps) {
  const { content, role } = message;
  // Asterisks are removed, so `*She nods.*` reads `She nods.`, and the style is not passed on.
  if (isNarration(message)) return <ActionBubble text={content.replaceAll('*', '')} />;
  if (role === MessageRole.user) return <UserBubble text={content} style={style} />;
  // Any role other than user lands here, and empty content draws nothing.
  return content ? <SystemBubble text={content} style={style} /> : null;
}
