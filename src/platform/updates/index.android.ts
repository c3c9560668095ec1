/*
 * Passes the app's update calls to expo-updates. The facts about the running build are read once,
 * when the module loads; checking, downloading and reloading ask the library at each call.
 */
import * as Updates from 'expo-updates';

import type { Updates as UpdatesService } from './types';

export const updates: UpdatesService = {
  channel: Updates.channel,
  runtimeVersion: Updates.runtimeVersion,
  updateId: Updates.updateId,
  isEmbeddedLaunch: Updates.isEmbeddedLaunch,
  isEnabled: Updates.isEnabled,
  async check() {
    return (await Updates.checkForUpdateAsync()).isAvailable;
  },
  async download() {
    await Updates.fetchUpdateAsync();
  },
  reload: (backgroundColor) => Updates.reloadAsync({ reloadScreenOptions: { backgroundColor } }),
  // This calls a React hook, so it may be used only while a component renders or in another hook.
  useDownloadProgress() {
    const { isDownloading, downloadProgress } = Updates.useUpdates();
    return isDownloading ? downloadProgress : undefined;
  },
};
