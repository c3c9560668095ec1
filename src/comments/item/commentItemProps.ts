/*
 * Holds the props for drawing one comment; only the comment is required, so a view must cope
 * without menu or handlers.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';

import type { CommentMenuItem } from './CommentMenu';

/** What both looks of a comment take. */
export interface CommentItemProps {
  comment: ChatComment;
  menuItems?: readonly CommentMenuItem[];
  onPressLike?: () => void;
  onPressCreator?: (handle: string) => void;
  style?: StyleProp<ViewStyle>;
}
