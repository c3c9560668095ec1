/*
 * Lists the signed-in user's own comments, flattened from the fetched pages, with a line of text
 * when there are none. The query takes no handle, so this list fits only the user's own page. It
 * is fetched again when the tab comes to the front and when the screen regains focus with the tab
 * in front.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';
import { MyCommentItem } from '@/comments/mine/MyCommentItem';
import { useMyComments } from '@/comments/mine/useMyComments';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { AnimatedScrollList } from './AnimatedScrollList';
import type { TabScroll } from './useCreatorCollapseHeader';

interface CreatorCommentListProps {
  /** The tab is in front. */
  isActive: boolean;
  scroll: TabScroll;
}

/** What the user has written below any chat. */
export function CreatorCommentList({ isActive, scroll }: CreatorCommentListProps) {
  const { t } = useTranslation();
  const comments = useMyComments();
  const { data, refetch } = comments;

  // Nothing tells this list of a comment that was written elsewhere.
  const refresh = useCallback(() => {
    // With cancelRefetch false a request that is already running is kept and not started over, as
    // when the first load and the focus coincide.
    if (isActive) void refetch({ cancelRefetch: false });
  }, [isActive, refetch]);
  // Runs on focus and again whenever refresh changes while focused, so isActive turning true is
  // enough to refetch.
  useFocusEffect(refresh);

  return (
    <AnimatedScrollList
      data={data?.pages.flatMap(({ items }) => items) ?? []}
      pages={comments}
      scroll={scroll}
      renderItem={({ item }: { item: ChatComment }) => <MyCommentItem comment={item} />}
      empty={
        <Typography variant="heading2" align="center" color={colors.white[40]} style={styles.empty}>
          {t('common.noComments')}
        </Typography>
      }
    />
  );
}

const styles = StyleSheet.create({ empty: { paddingTop: 80 } });
