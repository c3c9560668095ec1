/*
 * Stands in for the support chat in the browser, recording the calls that would change something
 * or open a window. `boot` keeps the member and `open` hands that member, with the collected tags,
 * to a support window; without a member no window opens.
 */
import { onLocalEvent, recordCall } from '@/platform/localPlatform';

import type { ChatMember, CustomerChat } from './types';

/**
 * Undefined means that nobody is signed in; `isBooted` looks at nothing else.
 */
let member: ChatMember | undefined;
const tags = new Set<string>();

/** `localPlatform.emit('customerChat', 'reachable', false)` lets nobody in. */
let isReachable = true;
onLocalEvent<boolean>('customerChat', 'reachable', (value) => (isReachable = value));

/** Plays the service. It remembers a user's tags, but nobody answers. */
export const customerChat: CustomerChat = {
  async boot(next) {
    recordCall('customerChat', 'boot', next);
    if (isReachable) member = next;
    return isReachable;
  },
  isBooted: async () => member !== undefined,
  shutdown() {
    recordCall('customerChat', 'shutdown');
    member = undefined;
  },
  open(workflowId) {
    recordCall('customerChat', 'open', workflowId);
    if (!member) return;
    // A copy taken before the import, so tags changed while the window loads, or after, don't
    // alter what it shows.
    const talk = { ...member, tags: [...tags], workflowId };
    void import('./supportWindow').then(({ openSupportWindow }) => openSupportWindow(talk));
  },
  async setLanguage(language) {
    recordCall('customerChat', 'setLanguage', language);
  },
  async addTags(added) {
    recordCall('customerChat', 'addTags', added);
    // A set, so adding a tag twice keeps it once.
    added.forEach((tag) => tags.add(tag));
  },
  async removeTags(removed) {
    recordCall('customerChat', 'removeTags', removed);
    removed.forEach((tag) => tags.delete(tag));
  },
  setPushToken: (token) => recordCall('customerChat', 'setPushToken', token),
  async receivePush(data) {
    recordCall('customerChat', 'receivePush', data);
  },
  async openStoredPush() {
    recordCall('customerChat', 'openStoredPush');
  },
};
