import { AppState } from 'react-native';

import type { Leaving } from './types';

/** Android ends an app in the background whenever it needs the room. */
export const leaving: Leaving = {
  onLeave(listener) {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') listener();
    });
    return () => subscription.remove();
  },
  lastRequest: {},
};
