import type { ChatMedia, ChatPromo } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import type { Size } from '@/design/frames/useMeasuredSize';

export const MediaType = { video: 'video', image: 'image' } as const;
export type MediaType = (typeof MediaType)[keyof typeof MediaType];

type MediaRecord = Partial<ChatMedia> | null | undefined;

/** The first of the promos that is a video. */
export function getShortformVideo(media: MediaRecord): ChatPromo | undefined {
  return media?.promos?.find(({ type }) => type === MediaType.video);
}

/** Whether a card of the chat shows more than one picture. */
export function hasMotion(media: MediaRecord): boolean {
  const profiles = media?.profiles ?? [];
  return (
    getShortformVideo(media) !== undefined ||
    profiles.length > 1 ||
    profiles[0]?.type === MediaType.video
  );
}

export function getPosterUrl(media: MediaRecord, size?: Size): string | undefined {
  const path = media?.posters?.[0]?.url;
  return path ? mediaUrl(path, size) : undefined;
}
