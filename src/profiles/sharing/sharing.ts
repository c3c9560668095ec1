import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { type LogEventParams, StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { markHere } from '@/core/navigation/here';
import { logFailure } from '@/core/network/logFailure';
import { showToast } from '@/design/toasts/toast';
import { MainCharacterApi } from '@/discovery/MainCharacterApi';
import { shareSheet } from '@/platform/share';
import { ReferrerApi } from '@/wallet/referral/ReferrerApi';

import { characterMessage, creatorMessage, storyMessage } from './shareMessages';

/** Only a browser without a share sheet copies, so this text stands outside the catalogues. */
const COPIED = 'Copied. You can paste it anywhere.';

type SharedEvent = Pick<LogEventParams, 'event' | 'properties'>;

async function openShareSheet(message: string, { event, properties }: SharedEvent): Promise<void> {
  const { action, target } = await shareSheet.open(message);
  if (action === 'dismissed') return;
  if (action === 'copied') showToast({ type: 'customSuccessToast', text1: COPIED });
  StatisticsFactory.getInstance().logEvent({
    event,
    properties: { ...(target && { to: target }), ...properties },
  });
}

const failed = (error: unknown) => logFailure('Sharing failed', error);

let lastShare = 0;

/** Resolves once the sheet was asked to open. Of several taps before that, the last one counts. */
async function share(writeMessage: () => Promise<string>, event: SharedEvent): Promise<void> {
  const here = markHere();
  const thisShare = ++lastShare;
  try {
    const message = await writeMessage();
    if (thisShare !== lastShare) return;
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
