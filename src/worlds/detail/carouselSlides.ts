/*
 * Turns a world's media into the ordered slides of a carousel. Profiles are split into videos and
 * pictures, each group keeping its own order, and the poster goes between them.
 */
import { mediaUrl } from '@/core/network/mediaUrl';
import type { MediaProfile } from '@/core/records';
import { MediaType } from '@/discovery/media/chatMedia';

export interface Slide {
  kind: 'short-form' | 'video' | 'picture';
  url: string;
}

interface CarouselMedia {
  shortformVideoUrl?: string;
  posterUrl?: string;
  profiles: readonly MediaProfile[];
}

/** Moving pictures first; the short video stands for all others. */
export function carouselSlides({ shortformVideoUrl, posterUrl, profiles }: CarouselMedia): Slide[] {
  const isVideo = ({ type }: MediaProfile) => type === MediaType.video;
  const slide = (kind: Slide['kind']) => (url: string) => ({ kind, url });
  const urls = (records: readonly MediaProfile[]) => records.map(({ url }) => mediaUrl(url));
  const videos = profiles.filter(isVideo);
  const pictures = profiles.filter((record) => !isVideo(record));
  // Only profile addresses pass through mediaUrl; the short film and poster are used as given. An
  // image, a video and a poster become video, poster, image, and no media at all gives an empty
  // list.
  return [
    ...(shortformVideoUrl
      ? [slide('short-form')(shortformVideoUrl)]
      : urls(videos).map(slide('video'))),
    ...(posterUrl ? [slide('picture')(posterUrl)] : []),
    ...urls(pictures).map(slide('picture')),
  ];
}
