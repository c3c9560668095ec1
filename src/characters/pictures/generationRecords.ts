import type { CursorPageV2 } from '@/core/records';

export const ImageStyle = {
  REALISTIC: 'realistic',
  THREE_D_ANIME: '3d_anime',
  ILLUSTRATED: 'illustrated',
  CINEMATIC: 'cinematic',
} as const;
export type ImageStyle = (typeof ImageStyle)[keyof typeof ImageStyle];

/** What the pictures are for: a world's images, or the picture of a character. */
export const ImageUsageType = { CHAT: 'chat', CHARACTER: 'character' } as const;
export type ImageUsageType = (typeof ImageUsageType)[keyof typeof ImageUsageType];

export const ImageGenerationStatus = {
  PENDING: 'pending',
  GENERATING: 'generating',
  COMPLETED: 'completed',
  FAILED: 'failed',
} as const;
export type ImageGenerationStatus =
  (typeof ImageGenerationStatus)[keyof typeof ImageGenerationStatus];

export interface MediaGenerationItem {
  id: string;
  /** A path on the media CDN, once the picture is ready. */
  url?: string | null;
  status: ImageGenerationStatus;
  /** In the list of all pictures. */
  media_generation_id?: string;
}

export interface MediaGeneration {
  id: string;
  status: ImageGenerationStatus;
  items: MediaGenerationItem[];
}

export interface GenerationInput {
  prompt: string;
  background: string;
}

export interface GenerationRequest extends GenerationInput {
  style: ImageStyle;
  usage_type: ImageUsageType;
}

export type GeneratedPage = CursorPageV2<MediaGenerationItem>;

export const MAX_PROMPT_LENGTH = 700;
export const MAX_BACKGROUND_LENGTH = 200;
