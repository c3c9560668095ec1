import { useQueryState } from '@/core/network/useQueryState';
import type { MediaProfile } from '@/core/records';

import { generationKeys } from './generationQueries';
import type {
  GenerationInput,
  ImageStyle,
  ImageUsageType,
  MediaGenerationItem,
} from './generationRecords';
import { useBufferedQueryState } from './useBufferedQueryState';

export interface GeneratedImage {
  id: string;
  /** Empty while the picture is not ready. */
  url: string;
  isFailed?: boolean;
}

const EMPTY_INPUT: GenerationInput = { prompt: '', background: '' };
const NONE: never[] = [];

/**
 * What the screen that makes pictures shares with the one that opened it: the request, the
 * pictures since the last reset, and those that the user picked.
 */
export function useMediaGenerateStore(usage: ImageUsageType) {
  const [generationInput, setGenerationInput] = useBufferedQueryState({
    key: generationKeys.input(usage),
    initialValue: EMPTY_INPUT,
  });
  const [generationStyle, setGenerationStyle] = useBufferedQueryState<ImageStyle | null>({
    key: generationKeys.style(usage),
    initialValue: null,
  });
  const [generatedResults, setGeneratedResults] = useQueryState<GeneratedImage[]>({
    key: generationKeys.results(usage),
    initialValue: NONE,
  });
  const [selectedImages, setSelectedImages] = useQueryState<MediaProfile[]>({
    key: generationKeys.selected(usage),
    initialValue: NONE,
  });
  const [followed, setFollowed] = useQueryState<string[]>({
    key: generationKeys.followed(usage),
    initialValue: NONE,
  });

  function resetGeneration(): void {
    void setGeneratedResults([]);
    void setFollowed([]);
    setGenerationInput(EMPTY_INPUT);
    setGenerationStyle(null);
  }

  return {
    generationInput,
    setGenerationInput,
    generationStyle,
    setGenerationStyle,
    generatedResults,
    setGeneratedResults,
    selectedImages,
    setSelectedImages,
    /** The generations whose pictures are still awaited, or were. */
    followed,
    resetGeneration,
  };
}

/** Puts what has become of pictures in their places, and new ones at the end. */
export function mergeResults(
  results: GeneratedImage[],
  items: MediaGenerationItem[],
): GeneratedImage[] {
  const merged = [...results];
  for (const { id = '', url, status } of items) {
    const image = { id, url: url ?? '', isFailed: status === 'failed' };
    const at = merged.findIndex((known) => known.id === id);
    if (at < 0) merged.push(image);
    else merged[at] = image;
  }
  return merged;
}
