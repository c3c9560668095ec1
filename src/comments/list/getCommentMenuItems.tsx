/*
 * Builds the menu of one comment from two facts: whether the user made the chat, and whether the
 * comment is editable for them. The order of the pushes is the order of the items, with the
 * destructive ones last.
 */
import type { ChatComment } from '@/chat/chatRecords';
import type { CommentMenuItem } from '@/comments/item/CommentMenu';
import type { Translate } from '@/core/i18n/i18n';
import { colors } from '@/design/colors';
import { IcBlockOutline24 } from '@/design/icons/block';
import { IcEditOutline24 } from '@/design/icons/edit';
import { IcPinFill24, IcPinOutline24 } from '@/design/icons/pin';
import { IcTrashOutline24 } from '@/design/icons/trash';
import { IcWarningOutline24 } from '@/design/icons/warning';

interface CommentMenuActions {
  onPressPin: () => void;
  onPressBlock: () => void;
  onPressEdit: () => void;
  onPressDelete: () => void;
  onPressReport: () => void;
}

/**
 * Tints the icons of report and delete; the block icon keeps its default colour.
 */
const WARNING = colors.additional.negativeNoti;

/** Whoever made the chat may pin and block; everyone else's part depends on whose comment it is. */
export function getCommentMenuItems(
  comment: ChatComment,
  isMyCharacter: boolean,
  actions: CommentMenuActions,
  t: Translate,
): CommentMenuItem[] {
  // In the user's own chat, another's comment gets pin, block and report, and an editable one gets
  // pin, edit and delete. In someone else's chat, these shrink to report alone, or to edit and
  // delete.
  const items: CommentMenuItem[] = [];
  if (isMyCharacter) {
    // Icon and label name what a press will do, not the present state: a pinned comment offers the
    // outline and "unpin".
    const Pin = comment.pinned ? IcPinOutline24 : IcPinFill24;
    items.push({
      icon: <Pin size={20} />,
      label: t(comment.pinned ? 'character.comments.unpin' : 'character.comments.pin'),
      onPress: actions.onPressPin,
    });
    // An editable comment is the user's own, so it gets no block item.
    if (!comment.editable) {
      items.push({
        icon: <IcBlockOutline24 size={20} />,
        label: t('character.comments.blockComment'),
        onPress: actions.onPressBlock,
      });
    }
  }
  if (!comment.editable) {
    items.push(reportItem(actions.onPressReport, t));
    return items;
  }
  items.push(
    {
      icon: <IcEditOutline24 size={20} />,
      label: t('character.comments.edit'),
      onPress: actions.onPressEdit,
    },
    deleteItem(actions.onPressDelete, t),
  );
  return items;
}

export const reportItem = (onPress: () => void, t: Translate): CommentMenuItem => ({
  icon: <IcWarningOutline24 size={20} color={WARNING} />,
  label: t('character.detail.report'),
  onPress,
  destructive: true,
});

export const deleteItem = (onPress: () => void, t: Translate): CommentMenuItem => ({
  icon: <IcTrashOutline24 size={20} color={WARNING} />,
  label: t('character.comments.delete'),
  onPress,
  destructive: true,
});
