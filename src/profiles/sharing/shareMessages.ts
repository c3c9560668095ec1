/*
 * Builds the texts that go out when a character, a creator or a story is shared. They have the
 * same frame: an opening line, the invitation with the referral code, and a link at the end. The
 * texts are looked up at the call, in the language then set.
 */
import { CONSTANTS } from '@/core/constants';
import { i18n } from '@/core/i18n/i18n';
import { DeeplinkPath, type LinkKind } from '@/core/links/linkTargets';
import { settings } from '@/settings';

/** Opens the target in the app; without the attribution service, the app's own address. */
function shareLink(kind: LinkKind, id: string, referralCode: string): string {
  const { linkHost, accountCode, linkCodes } = settings.singular;
  // One missing part is enough for the plain address, which carries neither the id nor the code.
  if (!linkHost || !accountCode || !linkCodes[kind]) return settings.appAddress;

  const target = encodeURIComponent(CONSTANTS.APP_SCHEME + kind);
  // What the attribution service counts; links to creators do without.
  const source = kind === DeeplinkPath.CREATOR ? '' : '&_smtype=3';
  // The comma parts the id from the code. The id is encoded, or its own signs would break the
  // query: 'a&b' becomes 'a%26b'.
  const passthrough = `${encodeURIComponent(id)},${referralCode}`;
  return `https://${linkHost}/${accountCode}/${linkCodes[kind]}?_dl=${target}${source}&_p=${passthrough}`;
}

/**
 * Empty texts are dropped, so they leave no double gap.
 */
const paragraphs = (...texts: string[]) => texts.filter(Boolean).join('\n\n');

const invitation = (referral_code: string) => i18n.t('sharing.signUpWithMyLink', { referral_code });

export function characterMessage(
  chat: { id: string; name: string; firstMessage: string },
  referralCode: string,
): string {
  // The quotes are added before the filter, so an empty first message still gives a paragraph of
  // two quotes.
  return paragraphs(
    i18n.t('sharing.characterJustMessaged', { name: chat.name }),
    invitation(referralCode),
    `"${chat.firstMessage}"`,
    shareLink(DeeplinkPath.WORLD_DETAIL, chat.id, referralCode),
  );
}

export function creatorMessage(handle: string, referralCode: string): string {
  return paragraphs(
    i18n.t('sharing.unlockAiBoyfriend'),
    invitation(referralCode),
    shareLink(DeeplinkPath.CREATOR, handle, referralCode),
  );
}

export function storyMessage(
  story: { id: string; title: string; characterName: string },
  referralCode: string,
): string {
  return paragraphs(
    i18n.t('sharing.checkOutThisStory', {
      storyTitle: story.title,
      characterName: story.characterName,
    }),
    invitation(referralCode),
    shareLink(DeeplinkPath.STORY, story.id, referralCode),
  );
}
