import { ImageStyle } from './generationRecords';

/** In the order in which they are offered, each with the same person drawn in it. */
export const MEDIA_GENERATION_STYLE_LIST = [
  {
    id: ImageStyle.REALISTIC,
    url: require('@/assets/image/realistic.webp') as number,
    label: 'media.style.realistic',
  },
  {
    id: ImageStyle.THREE_D_ANIME,
    url: require('@/assets/image/3d_anime.webp') as number,
    label: 'media.style.3dAnime',
  },
  {
    id: ImageStyle.ILLUSTRATED,
    url: require('@/assets/image/illustrated.webp') as number,
    label: 'media.style.illustrated',
  },
  {
    id: ImageStyle.CINEMATIC,
    url: require('@/assets/image/cinematic.webp') as number,
    label: 'media.style.cinematic',
  },
] as const;

export type OfferedStyle = (typeof MEDIA_GENERATION_STYLE_LIST)[number];
