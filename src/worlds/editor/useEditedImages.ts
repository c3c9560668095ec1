import { useEffect, useEffectEvent } from 'react';

import type { Chat } from '@/chat/chatRecords';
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
export function useImagesOfEditor(chat: Chat): MediaProfile[] | null {
  const [images, setImages] = useEditedImages(chat.id);
  const set = useEffectEvent((next: MediaProfile[] | null) => void setImages(next));
  const recall = useEffectEvent(() => {
    const unsaved = unsavedWorlds.of(chat)?.images;
    if (unsaved) set(unsaved);
  });
  useEffect(() => {
    recall();
    return () => set(null);
  }, []);
  return images;
}
