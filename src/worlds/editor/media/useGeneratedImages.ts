/*
 * Takes the pictures chosen on the generation screen and hands them to the caller once this screen
 * has the focus again. The two share the store's chat entry: `generate` opens the other screen,
 * and the effect passes on what is selected and empties it.
 */
import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { ImageUsageType } from '@/characters/pictures/generationRecords';
import { useMediaGenerateStore } from '@/characters/pictures/useMediaGenerateStore';
import { SCREENS } from '@/core/navigation/screens';
import type { MediaProfile } from '@/core/records';

/** The way to the screen that makes pictures, and those that were picked there. */
export function useGeneratedImages(onPick: (images: MediaProfile[]) => void) {
  const { selectedImages, setSelectedImages, resetGeneration } = useMediaGenerateStore(
    ImageUsageType.CHAT,
  );
  const reset = useEffectEvent(resetGeneration);
  // Resets on unmount only, through the effect event, so that a new `resetGeneration` between
  // renders triggers nothing.
  useEffect(() => () => reset(), []);

  // Undefined while another screen is in front, so a selection is not taken before the author
  // returns.
  const picked = useIsFocused() ? selectedImages : undefined;
  const take = useEffectEvent((images: MediaProfile[]) => {
    onPick(images.map(({ id, url }) => ({ id, url, source: 'media_generation' })));
    void setSelectedImages([]);
  });
  useEffect(() => {
    if (picked?.length) take(picked);
  }, [picked]);

  return {
    generate: () =>
      router.push({
        pathname: SCREENS.MEDIA_GENERATE,
        params: { entryPoint: ImageUsageType.CHAT },
      }),
  };
}
