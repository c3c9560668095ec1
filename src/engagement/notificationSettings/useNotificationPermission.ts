import { useEffect, useState } from 'react';

import { useOnAppActive } from '@/core/device/appState';
import { notifications } from '@/platform/notifications';

/** Whether the system shows our notifications; asked again when the user comes back to the app. */
export function useNotificationPermission(): boolean {
  const [isGranted, setGranted] = useState(false);

  function ask() {
    notifications
      .isAllowed()
      .then(setGranted)
      .catch(() => undefined);
  }
  useEffect(ask, []);
  useOnAppActive(ask);

  return isGranted;
}
