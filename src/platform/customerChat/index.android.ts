/*
 * Connects the app to the Channel support chat on Android. Its answers are made uniform here:
 * `boot` gives a boolean, while changes to language or tags reject when refused.
 */
import { ChannelIO } from 'react-native-channel-plugin';

import { settings } from '@/settings';

import type { CustomerChat } from './types';

const { channelPluginKey: pluginKey } = settings;

/** The service answers a refused change with a text. */
function expectNone({ error }: { error?: string | null }): void {
  // Null, undefined and an empty text all mean that the change was accepted.
  if (error) throw new Error(error);
}

export const customerChat: CustomerChat = {
  async boot(member) {
    // Without a key the library isn't asked, and the user counts as not let in.
    if (pluginKey === '') return false;
    const { status } = await ChannelIO.boot({ pluginKey, ...member });
    return status === 'SUCCESS';
  },
  isBooted: () => ChannelIO.isBooted(),
  shutdown: () => ChannelIO.shutdown(),
  open: (workflowId) =>
    workflowId === undefined ? ChannelIO.showMessenger() : ChannelIO.openWorkflow(workflowId),
  setLanguage: async (language) => expectNone(await ChannelIO.updateUser({ language })),
  addTags: async (tags) => expectNone(await ChannelIO.addTags(tags)),
  removeTags: async (tags) => expectNone(await ChannelIO.removeTags(tags)),
  setPushToken: (token) => ChannelIO.initPushToken(token),
  async receivePush(data) {
    if (await ChannelIO.isChannelPushNotification(data)) {
      await ChannelIO.receivePushNotification(data);
    }
  },
  async openStoredPush() {
    // Tapped pushes are kept by the library, so this does nothing when none is waiting.
    if (await ChannelIO.hasStoredPushNotification()) ChannelIO.openStoredPushNotification();
  },
};
