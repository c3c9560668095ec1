/*
 * Shows the form named in the route inside the app and listens for the message that it was sent.
 * The page stays an empty frame until the form id, the user and a base address are all there.
 */
import { useLocalSearchParams } from 'expo-router';

import { useAuthMe } from '@/core/auth/authQueries';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { TalkingPage } from '@/platform/talkingPage';
import type { PageMessage } from '@/platform/talkingPage/types';
import { settings } from '@/settings';

import { formAddress } from './forms';
import { isSubmitted } from './isSubmitted';

/**
 * Only scheme, host and port are compared, so a path in the base address does not matter. The
 * address has to be valid, or new URL throws; canLoad keeps an empty one from getting this far.
 */
function hear({ text, origin }: PageMessage): void {
  const isFromForm = origin === new URL(settings.surveys.baseUrl).origin;
  if (isFromForm && isSubmitted(text)) console.info('Survey submitted'); // what was said is private
}

/** A survey inside the app, opened by a link to it. */
export function SurveyPage() {
  const { formId } = useLocalSearchParams<{ formId?: string }>();
  const { data: user } = useAuthMe();
  const canLoad = formId && user && settings.surveys.baseUrl !== '';

  return (
    <DefaultTemplate>
      {canLoad && (
        <TalkingPage
          address={formAddress('embed', formId, user.id)}
          title="Survey"
          onMessage={hear}
        />
      )}
    </DefaultTemplate>
  );
}
