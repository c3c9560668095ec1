import type { ChatPromo } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';

/** The track in the language of the app, or else the English one. */
export function subtitleUrl(promo: ChatPromo | undefined, language: string): string | undefined {
  const trackIn = (code: string) =>
    promo?.subtitles?.find(({ language_code }) => language_code === code);
  const path = (trackIn(language) ?? trackIn('en'))?.url;
  return path ? mediaUrl(path) : undefined;
}
