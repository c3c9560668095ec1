/*
 * Reports errors to two services, Sentry and Crashlytics. Each call tells Sentry directly and
 * Crashlytics through `withCrashlytics`, which swallows its failures so that they can't reach the
 * caller.
 */
import {
  getCrashlytics,
  recordError,
  setCrashlyticsCollectionEnabled,
  setUserId,
} from '@react-native-firebase/crashlytics';
import * as Sentry from '@sentry/react-native';

import { settings } from '@/settings';

import type { CrashReports } from './types';

const { sentryDsn } = settings;

/** A build without the service's configuration file has no such app; it then stays quiet. */
function withCrashlytics(
  run: (crashlytics: ReturnType<typeof getCrashlytics>) => Promise<unknown>,
) {
  try {
    // `getCrashlytics` may throw at once, which the `try` takes, while a call that fails later
    // rejects and is caught here.
    run(getCrashlytics()).catch(() => undefined);
  } catch {
    // not configured
  }
}

export const crashReports: CrashReports = {
  start() {
    if (sentryDsn !== '') Sentry.init({ dsn: sentryDsn, sendDefaultPii: false });
    withCrashlytics((crashlytics) => setCrashlyticsCollectionEnabled(crashlytics, true));
  },
  wrapRoot: (root) => (sentryDsn === '' ? root : Sentry.wrap(root)),
  setUser(userId) {
    Sentry.setUser(userId === null ? null : { id: userId });
    // An id must be a string here, so the empty one stands for nobody.
    withCrashlytics((crashlytics) => setUserId(crashlytics, userId ?? ''));
  },
  report(message) {
    const error = new Error(message); // the outage alarm counts errors, not messages
    Sentry.captureException(error);
    withCrashlytics((crashlytics) => {
      recordError(crashlytics, error);
      // `withCrashlytics` calls `catch` on the result, so a promise has to come back.
      return Promise.resolve();
    });
  },
  crash: () => Sentry.nativeCrash(),
};
