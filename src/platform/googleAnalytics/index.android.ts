import {
  getAnalytics,
  logEvent,
  resetAnalyticsData,
  setUserId,
} from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';

import type { GoogleAnalytics } from './types';

/** Without the service's configuration file in the build there is no app to log for. */
const isConfigured = getApps().length > 0;

export const googleAnalytics: GoogleAnalytics = {
  async logEvent(name, properties) {
    if (isConfigured) logEvent(getAnalytics(), name, properties);
  },
  async setUserId(userId) {
    if (isConfigured) await setUserId(getAnalytics(), userId);
  },
  async reset() {
    if (isConfigured) await resetAnalyticsData(getAnalytics());
  },
};
