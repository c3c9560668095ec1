/*
 * Passes links between the app and the system through expo-linking; listeners get the bare address
 * instead of the event.
 */
import * as Linking from 'expo-linking';

import type { Links } from './types';

export const links: Links = {
  initial: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  async open(link) {
    // The result is dropped, but a failure still rejects the caller's promise.
    await Linking.openURL(link);
  },
};
