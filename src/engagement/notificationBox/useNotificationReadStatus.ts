/*
 * Decides which notifications look new by comparing their time with the last visit stored on the
 * device, plus those pressed during this one.
 */
import { useEffect, useState } from 'react';

import { isSignedIn } from '@/core/auth/session';
import { clock } from '@/platform/clock';
import { deviceStore } from '@/platform/deviceStore';

import { useReadAllNotifications } from './notificationQueries';
import type { Notification } from './notificationRecords';

/** Belongs to the device and outlives a sign-out. */
const LAST_SEEN = 'notification_last_seen_at';

async function saveNow(): Promise<string> {
  const time = new Date(clock.now()).toISOString();
  await deviceStore.setItem(LAST_SEEN, time);
  return time;
}

/** Until the last visit is known, and at the first one, nothing counts as new. */
export function useNotificationReadStatus() {
  const [lastSeen, setLastSeen] = useState<string>();
  const [marked, setMarked] = useState<ReadonlySet<string>>(new Set());
  const { mutate: readAll } = useReadAllNotifications();

  useEffect(() => {
    // A first visit stores the present time and uses it. If the store fails, `lastSeen` stays
    // undefined.
    deviceStore
      .getItem(LAST_SEEN)
      .then((stored) => stored || saveNow())
      .then(setLastSeen)
      .catch(() => undefined);
  }, []);

  // With a last visit at 10:00, a notification from 10:00 is read and one from 10:01 is new until
  // it is marked.
  const isRead = ({ id, created_at }: Notification): boolean =>
    lastSeen === undefined || marked.has(id) || Date.parse(created_at) <= Date.parse(lastSeen);

  // A new set is needed, since React ignores a state update with the same object.
  const markAsRead = (id: string) => setMarked((before) => new Set(before).add(id));

  /** For whoever leaves. */
  async function markAllAsRead(): Promise<void> {
    // `lastSeen` is left alone. The device's time is saved for anyone, the server is told only for
    // a signed-in user, and not if saving fails.
    await saveNow();
    if (isSignedIn()) readAll();
  }

  return { isRead, markAsRead, markAllAsRead };
}
