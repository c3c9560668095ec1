import { useQueryState } from '@/core/network/useQueryState';
import type { MediaProfile } from '@/core/records';

/** The pictures that the author has chosen for a world and not yet saved; null before. */
export const useEditedImages = (chatId: string) =>
  useQueryState<MediaProfile[] | null>({
    key: ['world-edit-media-images', chatId],
    initialValue: null,
  });
