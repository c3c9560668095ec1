import { useEffect, useState } from 'react';

import { colors } from '@/design/colors';
import { updates } from '@/platform/updates';

/** Lets the full bar be seen before the app restarts. */
const RELOAD_DELAY = 350;

const clamp = (value: number) => Math.min(1, Math.max(0, value));

/** Loads a newer build of the app's scripts, if there is one, before the first screen. */
export function useUpdate() {
  const [isUpdateDone, setDone] = useState(false);
  const [isUpdateDownloading, setDownloading] = useState(false);
  const [isDownloaded, setDownloaded] = useState(false);
  const reported = updates.useDownloadProgress();

  useEffect(() => {
    async function run() {
      try {
        if (!updates.isEnabled || !(await updates.check())) return setDone(true);
        setDownloading(true);
        await updates.download();
        setDownloaded(true);
        await new Promise((resolve) => setTimeout(resolve, RELOAD_DELAY));
        await updates.reload(colors.black[100]);
      } catch (error) {
        console.error('Error checking for updates:', error);
        setDownloading(false);
        setDone(true);
      }
    }
    void run();
  }, []);

  const updateProgress = isDownloaded ? 1 : clamp(reported ?? 0);
  return { isUpdateDone, isUpdateDownloading, updateProgress };
}
