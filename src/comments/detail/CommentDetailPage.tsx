/*
 * Reads the three ids from the route and hands them to the template inside the page's frame. If
 * one is missing it draws nothing and goes back.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';

import { colors } from '@/design/colors';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';

import { CommentDetailTemplate } from './CommentDetailTemplate';

export function CommentDetailPage() {
  const { chatId, commentId, threadId } = useLocalSearchParams<{
    chatId?: string;
    commentId?: string;
    threadId?: string;
  }>();
  // An empty id counts as missing.
  const isComplete = !!chatId && !!commentId && !!threadId;

  // Going back is a side effect, so it waits until the render is over.
  useEffect(() => {
    if (isComplete) return;
    console.error('CommentDetailPage: chatId, commentId, and threadId are required');
    router.back();
  }, [isComplete]);

  if (!isComplete) return null;
  return (
    <DefaultTemplate bottomEdgeColor={colors.gray[6]}>
      <KeyboardView>
        <CommentDetailTemplate chatId={chatId} commentId={commentId} threadId={threadId} />
      </KeyboardView>
    </DefaultTemplate>
  );
}
