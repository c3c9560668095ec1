import { type ReportTarget, ReportType } from './moderationRecords';

export interface ReportedIds {
  messageId?: string;
  /** The conversation of the message. */
  conversationId?: string;
  commentId?: string;
  /** The chat itself, or the one of the comment or message. */
  chatId?: string;
  storyId?: string;
  characterId?: string;
}

/** The most precise thing that is named; nothing when nothing is. */
export function reportTarget(ids: ReportedIds): ReportTarget | undefined {
  if (ids.messageId) {
    return {
      type: ReportType.conversation_message,
      reported_conversation_message_id: ids.messageId,
      reported_conversation_id: ids.conversationId,
    };
  }
  if (ids.commentId) {
    return { type: ReportType.character_comment, reported_target_id: ids.commentId };
  }
  if (ids.chatId) return { type: ReportType.chat, reported_target_id: ids.chatId };
  if (ids.storyId) return { type: ReportType.conversation_story, reported_target_id: ids.storyId };
  if (ids.characterId) {
    return { type: ReportType.character, reported_character_id: ids.characterId };
  }
  return undefined;
}
