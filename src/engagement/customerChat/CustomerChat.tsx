/*
 * Draws nothing and ties the customer chat to the app: it boots the chat once a user is known and
 * each time the app becomes active, and passes help links on to it.
 */
import { useEffect } from 'react';

import { useAuthMe } from '@/core/auth/authQueries';
import { useOnAppActive } from '@/core/device/appState';
import { readHelpLink } from '@/core/links/readLink';
import { doHelpDeepLink } from '@/core/links/storedTargets';
import { links } from '@/platform/links';

import { bootChannelIO, openHelp } from './channelTalk';

/** Signs the user in to the customer chat and opens it for help links. */
export function CustomerChat() {
  const hasUser = useAuthMe().data !== undefined;

  useOnAppActive(() => {
    if (hasUser) void bootChannelIO();
  });
  useEffect(() => {
    if (!hasUser) return;
    void bootChannelIO();
    void doHelpDeepLink((id) => void openHelp(id));
    // The returned function ends the listening when the user goes.
    return links.onLink((link) => {
      const help = readHelpLink(link);
      if (help) void openHelp(help.id);
    });
  }, [hasUser]);

  return null;
}
