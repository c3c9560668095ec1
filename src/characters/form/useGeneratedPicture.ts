import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { SCREENS } from '@/core/navigation/screens';
import type { MediaProfile } from '@/core/records';

import { ImageUsageType } from '../pictures/generationRecords';
import { useMediaGenerateStore } from '../pictures/useMediaGenerateStore';

/** The way to the screen that makes pictures, and the picture that was picked there. */
export function useGeneratedPicture(onPick: (picture: MediaProfile) => void) {
  const { selectedImages, setSelectedImages, resetGeneration } = useMediaGenerateStore(
    ImageUsageType.CHARACTER,
  );
  const isOnItsWay = useRef(false);

  /** What was made stays only for those who go there and come back. */
  const leave = useEffectEvent(() => {
    if (!isOnItsWay.current) resetGeneration();
    isOnItsWay.current = false;
  });
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused]);

  const [picked] = isFocused ? selectedImages : [];
  const take = useEffectEvent(({ id, url }: MediaProfile) => {
    onPick({ id, url, source: 'media_generation' });
    void setSelectedImages([]);
  });
  useEffect(() => {
    if (picked) take(picked);
  }, [picked]);

  return {
    generate: () => {
      isOnItsWay.current = true;
      router.push({
        pathname: SCREENS.MEDIA_GENERATE,
        params: { entryPoint: ImageUsageType.CHARACTER },
      });
    },
  };
}
