/*
 * Lets a user share a character, a creator or a story. The exported functions hand `share` a
 * message writer and an analytics event; `share` waits for the message and passes both to the
 * share sheet. The writers run inside `share`, so a failed request is logged there and the
 * returned promise still resolves. `lastShare` counts all kinds of shares together, so a newer one
 * displaces an older one that is still waiting for its message.
 */
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { markHere } from '@/core/navigation/here';
import { logFailure } from '@/core/network/logFailure';
import { MainCharacterApi } from '@/discovery/MainCharacterApi';
import { ReferrerApi } from '@/wallet/referral/ReferrerApi';

import { openShareSheet, type SharedEvent } from './openShareSheet';
import { characterMessage, creatorMessage, storyMessage } from './shareMessages';

const failed = (error: unknown) => logFailure('Sharing failed', error);

let lastShare = 0;

/** Resolves once the sheet was asked to open. Of several taps before that, the last one counts. */
async function share(writeMessage: () => Promise<string>, event: SharedEvent): Promise<void> {
  // Taken before the wait, so that the mark belongs to the moment of the tap.
  const here = markHere();
  const thisShare = ++lastShare;
  try {
    const message = await writeMessage();
    // Two quick taps get the numbers 1 and 2; when the first message arrives, 1 is no longer the
    // last and no sheet opens for it.
    if (thisShare !== lastShare) return;
    // Not awaited, so a failure of the sheet needs its own catch; the one below would miss it.
    here.ifStill(() => void openShareSheet(message, event).catch(failed));
  } catch (error) {
    failed(error);
  }
}

async function referralCode(): Promise<string> {
  return (await ReferrerApi.getReferrerCode()).referral_code;
}

/** `from` names the calling place in the analytics, here and below. */
export function shareCharacter(
  sharedChatId: string,
  sharedChatName: string,
  from: string,
): Promise<void> {
  return share(
    async () => {
      const { item } = await MainCharacterApi.getRankedChatDetail(sharedChatId);
      // A chat without messages is shared with an empty first message.
      const firstMessage = item.messages?.[0]?.content ?? '';
      const chat = { id: sharedChatId, name: item.name, firstMessage };
      return characterMessage(chat, await referralCode());
    },
    { event: STATISTICS_EVENTS.TAP_SHARE_CHAT, properties: { from, sharedChatId, sharedChatName } },
  );
}

export function shareCreator(handle: string, from: string): Promise<void> {
  return share(async () => creatorMessage(handle, await referralCode()), {
    event: STATISTICS_EVENTS.TAP_SHARE_CREATOR,
    properties: { handle, from },
  });
}

export function shareStory(
  sharedStoryId: string,
  sharedStoryTitle: string,
  sharedChatName: string,
  from: string,
): Promise<void> {
  const story = { id: sharedStoryId, title: sharedStoryTitle, characterName: sharedChatName };
  return share(async () => storyMessage(story, await referralCode()), {
    event: STATISTICS_EVENTS.TAP_SHARE_STORY,
    properties: { from, sharedStoryId, sharedStoryTitle, sharedChatName },
  });
}
