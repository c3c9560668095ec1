import { recordError } from '@react-native-firebase/crashlytics';
import * as Sentry from '@sentry/react-native';

import { crashReports } from '.';

jest.mock('@/settings', () => ({ settings: { sentryDsn: 'https://key@example.com/1' } }));
jest.mock('@sentry/react-native', () => ({ init: jest.fn(), captureMessage: jest.fn() }));
jest.mock('@react-native-firebase/crashlytics', () => ({
  getCrashlytics: jest.fn(() => {
    throw new Error('No app');
  }),
  recordError: jest.fn(),
}));

test('one service works without the other', () => {
  crashReports.start();
  expect(Sentry.init).toHaveBeenCalledWith(expect.objectContaining({ sendDefaultPii: false }));
  crashReports.report('went wrong');
  expect(Sentry.captureMessage).toHaveBeenCalledWith('went wrong');
  expect(recordError).not.toHaveBeenCalled();
});
