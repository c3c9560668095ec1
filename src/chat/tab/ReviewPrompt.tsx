/*
 * Asks for an opinion of the app in a bottom sheet, when the server allows it, the tab is focused
 * and the conversation counts suffice. A stored mark limits this to once per device. A like is
 * posted and followed by the store's review request; a dislike is posted at once and may be
 * completed by a comment, which needs the id from that first answer. Failures are logged and not
 * shown to the user.
 */
import { useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { Conversation } from '@/chat/conversationRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { logFailure } from '@/core/network/logFailure';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { feedbackApi } from '@/engagement/feedback/feedbackApi';
import { InAppReview } from '@/engagement/feedback/InAppReview';
import { canInAppReview, requestInAppReview } from '@/engagement/feedback/storeRating';
import { deviceStore } from '@/platform/deviceStore';

const SHOWN = 'app_review_once_3';

function logOpinion(is_like: boolean) {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_APP_REVIEW,
    properties: { is_like },
  });
}

/**
 * Waits for the dislike to be stored, since the comment is added to that record by its id. If no
 * dislike was posted, or posting it failed, this throws and submit logs it.
 */
async function explainOpinion(id: Promise<string> | undefined, content: string): Promise<void> {
  const feedback_id = await id;
  if (feedback_id === undefined) throw new Error('feedbackId is null');
  await feedbackApi.putUserFeedback(feedback_id, { content });
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_APP_REVIEW_DISLIKE_SUBMIT,
    properties: { feedback_id },
  });
}

/** Asks those who have many conversations, once on a device, how they like the app. */
export function ReviewPrompt({ conversations }: { conversations: Conversation[] }) {
  const { data: mayAsk } = useQuery({
    queryKey: ['user', 'feedback'],
    queryFn: () => feedbackApi.getUserFeedbackCheck(),
  });
  const sheet = useBottomSheetV2({ isHandle: true });
  /** The opinion that a comment completes, as soon as the server has it. */
  const opinion = useRef<Promise<string>>(undefined);

  const voiceCount = conversations.filter(({ midnight_call }) => midnight_call != null).length;
  // The two kinds are counted apart: 12 conversations, 3 of them with a midnight_call, give
  // canInAppReview(9, 3).
  const hasTalked = canInAppReview(conversations.length - voiceCount, voiceCount);
  const isDue = useIsFocused() && Boolean(mayAsk) && hasTalked;
  const ask = useEffectEvent(async () => {
    if ((await deviceStore.getItem(SHOWN)) !== null) return;
    // The mark is written before the sheet opens, so closing the app with the sheet open does not
    // bring the question back. If writing fails, the sheet stays closed.
    await deviceStore.setItem(SHOWN, 'done');
    sheet.openSheet();
  });
  useEffect(() => {
    if (isDue) ask().catch((error: unknown) => logFailure('InAppReview failed', error));
  }, [isDue]);

  async function like() {
    try {
      // The steps depend on each other: if posting fails, neither the store request nor the event
      // follows. The sheet closes in either case.
      await feedbackApi.postUserFeedback({ is_liked: true });
      await requestInAppReview();
      logOpinion(true);
    } catch (error) {
      logFailure('post feedback failed', error);
    }
    void sheet.closeSheet();
  }

  function dislike() {
    const answer = feedbackApi.postUserFeedback({ is_liked: false });
    // Kept as a promise because the user may submit a comment before the answer is there. The
    // sheet stays open for that comment.
    opinion.current = answer.then(({ id }) => id);
    opinion.current.then(
      () => logOpinion(false),
      (error: unknown) => logFailure('post feedback failed', error),
    );
  }

  async function submit(content: string) {
    try {
      await explainOpinion(opinion.current, content);
    } catch (error) {
      logFailure('post feedback failed', error);
    }
    void sheet.closeSheet();
  }

  return sheet.renderBottomSheet({
    children: (
      <InAppReview
        handleLike={() => void like()}
        handleDoNotLike={dislike}
        handleSubmit={(content) => void submit(content)}
      />
    ),
  });
}
