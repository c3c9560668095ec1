/*
 * Decides whether to ask the current user for feedback and keeps the fact that they answered. The
 * sheet opens only when the form is set, the end date has not passed, the user is on the list and
 * the device has no answer yet. Sharing, declining and pressing the background all store the same
 * mark.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAuthMe } from '@/core/auth/authQueries';
import { quietly } from '@/core/quietly';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { clock } from '@/platform/clock';
import { deviceStore } from '@/platform/deviceStore';
import { settings } from '@/settings';

import { openForm } from './forms';
import { SurveyFeedbackBottomSheet } from './SurveyFeedbackBottomSheet';

/**
 * Only the presence of a value counts; the stored 'true' is never compared.
 */
const SURVEY_FEEDBACK_STORAGE_KEY = 'SurveyFeedbackBottomSheet';
const SURVEY_FEEDBACK_END_DATE = Date.parse('2025-12-26T06:00:00Z');

const { form, userIds } = settings.surveys.feedback;

const remember = () =>
  void quietly('Failed to keep an answer:', () =>
    deviceStore.setItem(SURVEY_FEEDBACK_STORAGE_KEY, 'true'),
  );

/** Asks chosen users for their opinion until they answer; dragging the sheet away is no answer. */
export function FeedbackSurvey() {
  const { data: user } = useAuthMe();
  // A press on the background counts as an answer and is remembered, so the sheet does not come
  // back after it.
  const sheet = useBottomSheet({ isHandle: true, zIndex: 50, onPressBackground: remember });

  const invite = useEffectEvent(async () => {
    const isOpen = form !== '' && clock.now() <= SURVEY_FEEDBACK_END_DATE;
    if (!user || !isOpen || !userIds.includes(user.id)) return;
    // A failed read becomes 'unknown' rather than null, so the sheet stays shut when it is unclear
    // whether the user has answered.
    const answer = await deviceStore.getItem(SURVEY_FEEDBACK_STORAGE_KEY).catch(() => 'unknown');
    if (answer === null) sheet.openSheet();
  });
  // The void keeps the promise from being returned to React, which expects a cleanup function or
  // nothing.
  useEffect(() => void invite(), [user]);

  function answer() {
    remember();
    void sheet.closeSheet();
  }

  return sheet.renderBottomSheet({
    children: (
      <SurveyFeedbackBottomSheet
        userName={user?.nickname ?? ''}
        onShare={() => {
          openForm(form);
          answer();
        }}
        onDecline={answer}
      />
    ),
  });
}
