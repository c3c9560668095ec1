import { router } from 'expo-router';
import { useEffect, useRef } from 'react';

import { useAuthMe } from '@/core/auth/authQueries';
import { openTarget } from '@/core/links/incomingLinks';
import { DeeplinkPath, type LinkKind } from '@/core/links/linkTargets';
import {
  doCreatorProfileDeepLink,
  doReferrerDeepLink,
  doStoryDeepLink,
  doWorldDetailDeepLink,
} from '@/core/links/storedTargets';
import { SCREENS } from '@/core/navigation/screens';

/** The screens need a moment before they can be left again. */
const DELAY = 300;

const open = (kind: LinkKind) => (value: string) => openTarget({ kind, value });

export async function executeColdStartDeeplink(): Promise<void> {
  await doWorldDetailDeepLink(open(DeeplinkPath.WORLD_DETAIL));
  await doCreatorProfileDeepLink(open(DeeplinkPath.CREATOR));
  await doStoryDeepLink(open(DeeplinkPath.STORY));
  await doReferrerDeepLink((initialCode) =>
    router.navigate({ pathname: SCREENS.EARN_UP_TO_KEPS, params: { initialCode } }),
  );
}

/** Opens what a link asked for before anyone was signed in, or at the start of the app. */
export function useStoredLinks(): void {
  const hasUser = useAuthMe().data !== undefined;
  const isDone = useRef(false);

  useEffect(() => {
    const run = () => {
      if (isDone.current) return;
      isDone.current = true;
      void executeColdStartDeeplink();
    };
    if (hasUser) run();
    const timer = setTimeout(run, DELAY);
    return () => clearTimeout(timer);
  }, [hasUser]);
}
