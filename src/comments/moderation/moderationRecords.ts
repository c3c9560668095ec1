/** What a report can be about. */
export const ReportType = {
  character: 'character',
  conversation_message: 'conversation_message',
  creator: 'creator',
  character_comment: 'character_comment',
  chat: 'chat',
  chat_comment: 'chat_comment',
  conversation: 'conversation',
  conversation_story: 'conversation_story',
} as const;
export type ReportType = (typeof ReportType)[keyof typeof ReportType];

/** What the user chose and wrote. */
export interface ReportDetails {
  report_type: string;
  report_sub_type?: string;
  reported_content: string;
}

export interface ReportTarget {
  type: ReportType;
  /** A comment, a chat or a story. */
  reported_target_id?: string;
  reported_conversation_message_id?: string;
  reported_conversation_id?: string;
  reported_character_id?: string;
  reported_creator_id?: string;
}

export type ModerationReport = ReportTarget & ReportDetails;
