/*
 * Holds the user's unsaved changes over the stored profile and saves them. Each shown value is the
 * edit if there is one, else the record's value. Saving checks the form, sends only the
 * differences, logs which fields changed, refetches the user and then asks to go back; a failed
 * check or request ends it early and keeps the edits.
 */
import { router } from 'expo-router';
import { useState } from 'react';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { errorCodes, failureOf } from '@/core/network/failure';
import { markHere } from '@/core/navigation/here';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { ChangedImage } from '@/profiles/avatar/useImageChange';
import { usePutCreatorProfile } from '@/profiles/creators/creatorQueries';

import { isProfileValid, profileUpdate } from './checkProfile';

interface Edits {
  nickname?: string;
  handle?: string;
  picture?: ChangedImage;
}

/** The user's profile while it is being changed: what nobody has touched follows the record. */
export function useProfileForm() {
  const { data: user, refetch } = useAuthMe();
  const { mutateAsync: putProfile } = usePutCreatorProfile();
  const [edits, setEdits] = useState<Edits>({});
  const [error, setError] = useState<'lowercaseLettersOnly' | 'usernameTaken'>();
  const picture = edits.picture ?? user?.media?.profile;
  // Only an absent edit falls back to the record: a nickname cleared to '' stays empty instead of
  // jumping back to the stored one.
  const nickname = edits.nickname ?? user?.nickname ?? '';
  const handle = edits.handle ?? user?.handle ?? '';

  const saving = useOneAtATime(async () => {
    if (!user) return;
    const form = { nickname, handle, pictureId: picture?.id ?? '' };
    if (!isProfileValid(form)) return setError('lowercaseLettersOnly');
    // Taken before the first await, while the user is still on this screen; the step back at the
    // end goes through it.
    const here = markHere();
    const body = profileUpdate(form, user);
    try {
      // The stored handle says whose profile to change; a new handle travels in the body.
      await putProfile({ handle: user.handle, body });
    } catch (failure) {
      const { code, message } = failureOf(failure);
      const isTaken = code === errorCodes.FORBIDDEN && message.includes('already exists');
      if (isTaken) setError('usernameTaken');
      return;
    }
    // Unchanged fields are missing from the body altogether, so the `in` test finds the changed
    // ones. A save of the picture alone logs an empty list.
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_OWN_CREATOR_PROFILE_EDIT,
      properties: {
        properties: { type: (['nickname', 'handle'] as const).filter((field) => field in body) },
      },
    });
    setError(undefined);
    // Joins a request that is already running instead of cancelling it, and is awaited before the
    // step back.
    await refetch({ cancelRefetch: false });
    here.whenBack(() => router.back());
  });

  return {
    nickname,
    handle,
    pictureUrl: picture?.url,
    error,
    // Merges into the latest edits, so changing one field keeps the others.
    change: (edit: Edits) => setEdits((all) => ({ ...all, ...edit })),
    save: saving.run,
    isSaving: saving.isRunning,
  };
}
