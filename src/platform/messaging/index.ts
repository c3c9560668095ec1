import { onLocalEvent, recordCall } from '@/platform/localPlatform';

import type { Messaging, PushMessageData } from './types';

// Read at once: the first navigation takes it out of the address.
const { search = '' } = (globalThis as { location?: Location }).location ?? {};
const link = new URLSearchParams(search).get('push');

/** The browser's address may carry the link of the message that "started" the app: /?push=... */
export const messaging: Messaging = {
  token: async () => 'local-messaging-token',
  onToken: (listener) => onLocalEvent('push', 'token', listener),
  async requestPermission() {
    recordCall('push', 'requestMessages');
    return 'authorized';
  },
  onMessage: (listener) => void onLocalEvent('push', 'message', listener),
  onOpened: (listener) => void onLocalEvent('push', 'opened', listener),
  initial: async () => (link === null ? null : { data: { link } }),
  onMessageBehind: (listener) =>
    void onLocalEvent('push', 'behind', (data) => void listener(data as PushMessageData)),
};
