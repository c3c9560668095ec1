/*
 * Checks that a report reaches Sentry as an error while Crashlytics is unavailable, with both
 * libraries mocked.
 */
import { recordError } from '@react-native-firebase/crashlytics';
import * as Sentry from '@sentry/react-native';

import { crashReports } from '.';

jest.mock('@/settings', () => ({ settings: { sentryDsn: 'https://key@example.com/1' } }));
jest.mock('@sentry/react-native', () => ({ init: jest.fn(), captureException: jest.fn() }));
jest.mock('@react-native-firebase/crashlytics', () => ({
  getCrashlytics: jest.fn(() => {
    // Thrown at once, not as a rejected promise, so it tests the `try` around the call and not the
    // `catch` on its result.
    throw new Error('No app');
  }),
  recordError: jest.fn(),
}));

test('a report is an error, which the outage alarm counts; one service works without the other', () => {
  crashReports.start();
  expect(Sentry.init).toHaveBeenCalledWith(expect.objectContaining({ sendDefaultPii: false }));
  crashReports.report('went wrong');
  expect(Sentry.captureException).toHaveBeenCalledWith(new Error('went wrong'));
  expect(recordError).not.toHaveBeenCalled();
});
