import { readAppLink } from '@/core/links/readLink';
import type { Subjects } from '@/core/network/queryMeta';

/** The types that are drawn in a way of their own; the server knows more. */
export const NotificationType = { PROMOTION: 'promotion', CHAT_FAVORITE: 'chat_favorite' } as const;

/** The value of a tab, and what the server is asked for. */
export type NotificationTab = 'all' | 'like' | 'comment' | 'follow';

export interface SourceCreator {
  nickname?: string;
  image_url?: string | null;
}

export interface Notification {
  id: string;
  type: string;
  title?: string;
  message: string;
  link?: string;
  /** ISO 8601. */
  created_at: string;
  /** Addresses, or paths of the media server. */
  images?: { image_url: string }[];
  source_creator?: SourceCreator | null;
}

const targetOf = (kind: 'creator' | 'world-detail') => (notification: Notification) => {
  const target = notification.link ? readAppLink(notification.link) : undefined;
  return target?.kind === kind ? target.value : undefined;
};

/** A notification is about what it leads to. */
export const notificationSubjects: Subjects<Notification> = {
  chat: targetOf('world-detail'),
  creator: targetOf('creator'),
};
