/*
 * Puts the like control and three CardAction buttons for comments, sharing and more into a
 * fragment, leaving their arrangement to the parent. It holds no state: counts and handlers come
 * in as props, and those it does not use itself go on to LikeAction.
 */
import { useTranslation } from '@/core/i18n/useTranslation';
import { formatNumber } from '@/design/format/formatNumber';
import { IcBubbleOutline24 } from '@/design/icons/bubble';
import { IcDotsHorizontalOutline24 } from '@/design/icons/dots';
import { IcShareOutline24 } from '@/design/icons/share';

import { CardAction } from './CardAction';
import { LikeAction, type LikeActionProps } from './LikeAction';

/**
 * A prop added here must also be picked out by name in CardActions, or it is passed on to
 * LikeAction with the rest.
 */
export interface CardActionsProps extends LikeActionProps {
  commentCount: number;
  onPressComment: () => void;
  onPressShare: () => void;
  onPressMore: () => void;
}

/** What every card offers at its edge. */
export function CardActions({
  commentCount,
  onPressComment,
  onPressShare,
  onPressMore,
  ...like
}: CardActionsProps) {
  // The language shapes the comment count, and t supplies the names for screen readers.
  const { t, currentLanguage } = useTranslation();

  return (
    <>
      <LikeAction {...like} />
      <CardAction
        icon={<IcBubbleOutline24 />}
        name={t('character.comments.comments')}
        onPress={onPressComment}
        label={formatNumber(commentCount, currentLanguage)}
      />
      <CardAction
        icon={<IcShareOutline24 />}
        name={t('character.detail.share')}
        onPress={onPressShare}
      />
      <CardAction
        icon={<IcDotsHorizontalOutline24 />}
        name={t('more.title')}
        onPress={onPressMore}
      />
    </>
  );
}
