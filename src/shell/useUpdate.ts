import { useEffect, useState } from 'react';

import { colors } from '@/design/colors';
import { updates } from '@/platform/updates';

/** Lets the full bar be seen before the app restarts. */
const RELOAD_DELAY = 350;

/** Nobody should wait for the first screen because a server does not answer. */
const PATIENCE = 5000;

function checkInTime(): Promise<boolean> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), PATIENCE);
    updates
      .check()
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

const clamp = (value: number) => Math.min(1, Math.max(0, value));

const isUpdateThere = async () => updates.isEnabled && (await checkInTime());

/** Loads a newer build of the app's scripts, if there is one, before the first screen. */
export function useUpdate() {
  const [isUpdateDone, setDone] = useState(!updates.isEnabled);
  const [isUpdateDownloading, setDownloading] = useState(false);
  const [updateProgress, setProgress] = useState(0);
  const reported = updates.useDownloadProgress();
  const latest = Number.isFinite(reported) ? clamp(Number(reported)) : updateProgress;
  if (latest !== updateProgress) setProgress(latest); // kept when the service has no more to say

  useEffect(() => {
    async function run() {
      try {
        if (!(await isUpdateThere())) return setDone(true);
        setDownloading(true);
        await updates.download();
        setProgress(1);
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

  return { isUpdateDone, isUpdateDownloading, updateProgress };
}
