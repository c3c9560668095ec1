/*
 * Runs the Google sign-in for the login screen and reports its steps. A press logs the tap, asks
 * Google for an account, passes that to signIn, and then tells analytics, push and crash reports
 * who it is. A deleted account goes to the caller's callback, other failures of the sign-in to a
 * toast. useOneAtATime wraps the whole run and supplies the busy flag.
 */
import { useFocusEffect } from 'expo-router';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { signIn } from '@/core/auth/signIn';
import type { SnsLoginResult } from '@/core/auth/signInRecords';
import { errorCodes, failureOf } from '@/core/network/failure';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { showToast } from '@/design/toasts/toast';
import { crashReports } from '@/platform/crashReports';
import { googleSignIn } from '@/platform/googleSignIn';
import { push } from '@/platform/push';

const METHOD = { method: 'google' };

/** The user is signed in already: what fails here concerns nobody but us. */
async function reportSignIn({ user_id, is_signed_up }: SnsLoginResult): Promise<void> {
  try {
    if (user_id) {
      // Awaited before the event below, which is then logged with the user already set. If it
      // rejects, the remaining reports are skipped and the sign-in still counts as done.
      await StatisticsFactory.getInstance().setUserId(user_id);
      push.signIn(user_id);
      crashReports.setUser(user_id);
    }
    StatisticsFactory.getInstance().logEvent({
      event: is_signed_up ? STATISTICS_EVENTS.SIGNUP : STATISTICS_EVENTS.SIGNIN,
      properties: METHOD,
    });
  } catch (error) {
    logFailure('Failed to report the sign-in', error);
  }
}

async function signInWithGoogle(): Promise<void> {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_SIGNUP,
    properties: METHOD,
  });
  const account = await googleSignIn.signIn();
  // Without an account the run ends quietly: no toast, and no event beyond the tap.
  if (!account) return;
  const { id, name, email, idToken } = account;
  const credentials = { provider_account_id: id, name, email, id_token: idToken };
  await reportSignIn(await signIn('google', credentials));
}

/**
 * Kept outside the hook, because useFocusEffect runs its callback again whenever it gets a new
 * function while the screen is in focus. Written inline, it would log a view at each render.
 */
const reportView = () =>
  StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.VIEW_SIGNUP });

export function useLogin({ onAccountDeleted }: { onAccountDeleted: () => void }) {
  useFocusEffect(reportView);
  const googleLogin = useOneAtATime(async () => {
    try {
      await signInWithGoogle();
    } catch (error) {
      const { code, message } = failureOf(error);
      if (code === errorCodes.ACCOUNT_DELETED) onAccountDeleted();
      else showToast({ type: 'customErrorToast', text1: `Login failed: ${message}` });
    }
  });
  return { onPressGoogleLogin: googleLogin.run, isLoggingIn: googleLogin.isRunning };
}
