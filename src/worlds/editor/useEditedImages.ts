import { useEffect, useEffectEvent } from 'react';

import { useQueryState } from '@/core/network/useQueryState';
import type { MediaProfile } from '@/core/records';

import { unsavedWorlds } from './unsavedWorlds';

/** The pictures that the author has chosen for a world and not yet saved; null before. */
export const useEditedImages = (chatId: string) =>
  useQueryState<MediaProfile[] | null>({
    key: ['world-edit-media-images', chatId],
    initialValue: null,
  });

/** For the editor: they go with it. */
export function useImagesOfEditor(chatId: string): MediaProfile[] | null {
  const [images, setImages] = useEditedImages(chatId);
  const set = useEffectEvent((next: MediaProfile[] | null) => void setImages(next));
  useEffect(() => {
    const unsaved = unsavedWorlds.get(chatId)?.images;
    if (unsaved) set(unsaved);
    return () => set(null);
  }, [chatId]);
  return images;
}
