import { settings } from '@/settings';

import type { Updates } from './types';

/** A browser always loads the newest build, so there is nothing to update. */
export const updates: Updates = {
  channel: settings.updateChannel,
  runtimeVersion: null,
  updateId: null,
  isEmbeddedLaunch: true,
  isEnabled: false,
  check: () => Promise.resolve(false),
  download: () => Promise.resolve(),
  reload: () => Promise.resolve(),
  useDownloadProgress: () => undefined,
};
