import type { ChatMedia } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { isChatShortformAbt } from '@/core/sync/AppApi';
import { useKnownAbts } from '@/core/sync/syncQueries';
import type { Size } from '@/design/frames/useMeasuredSize';
import { getPosterUrl, getShortformVideo, MediaType } from '@/discovery/media/chatMedia';

export const ChatCardType = { SHORTFORM: 'shortform', POSTER: 'poster' } as const;
export type ChatCardType = (typeof ChatCardType)[keyof typeof ChatCardType];

type MediaRecord = Partial<ChatMedia> | null | undefined;

/** Whether a chat's card plays its short video, which is up to a test group. */
export function useChatCardType(media: MediaRecord): ChatCardType {
  const abts = useKnownAbts();
  return isChatShortformAbt(abts) && getShortformVideo(media)
    ? ChatCardType.SHORTFORM
    : ChatCardType.POSTER;
}

/** What fills a poster card: a profile video, or else the first picture. */
export function posterMedia(media: MediaRecord) {
  const profiles = media?.profiles ?? [];
  return profiles.find(({ type }) => type === MediaType.video) ?? profiles[0];
}

/** The picture of a card at the size of the card, so that it can be fetched before the card exists. */
export function cardPictureUrl(
  type: ChatCardType,
  media: MediaRecord,
  size: Size,
): string | undefined {
  const poster = type === ChatCardType.SHORTFORM ? getPosterUrl(media, size) : undefined;
  const profile = posterMedia(media);
  const isPicture = profile && profile.type !== MediaType.video;
  return poster ?? (isPicture ? mediaUrl(profile.url, size) : undefined);
}
