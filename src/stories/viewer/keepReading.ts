import { useEffect, useState } from 'react';

import { quietly } from '@/core/quietly';
import { deviceStore } from '@/platform/deviceStore';

const KEY = 'keep_reading_dismissed_stories';

/** The stories whose offer was turned down on this device; what can't be read counts as none. */
async function readDismissed(): Promise<unknown[]> {
  const text = await deviceStore.getItem(KEY);
  try {
    const list: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(list) ? (list as unknown[]) : [];
  } catch {
    return [];
  }
}

/** Whether the offer to go on was turned down for a story. Until that is known, it counts as so. */
export function useKeepReadingDismissed(storyId: string) {
  const [isDismissed, setDismissed] = useState(true);
  const [isLoading, setLoading] = useState(true);

  useEffect(() => {
    if (storyId === '') return;
    let isCurrent = true;
    const settle = (isInList: boolean) => {
      if (!isCurrent) return;
      setDismissed(isInList);
      setLoading(false);
    };
    readDismissed().then(
      (list) => settle(list.includes(storyId)),
      () => settle(false),
    );
    return () => {
      isCurrent = false;
    };
  }, [storyId]);

  const dismissKeepReading = () =>
    quietly('The answer to an offer was not stored', async () => {
      const list = await readDismissed();
      if (!list.includes(storyId)) {
        await deviceStore.setItem(KEY, JSON.stringify([...list, storyId]));
      }
      setDismissed(true);
    });

  return { isDismissed, isLoading, dismissKeepReading };
}
