/*
 * Uploads a picked image as a multipart form and returns the body of the server's answer; a
 * mutation hook wraps the call for components. The form is awaited before the request is sent.
 */
import { useMutation } from '@tanstack/react-query';

import { apiClient } from '@/core/network/apiClient';
import { fileForm, multipart, type PickedFile } from '@/core/network/fileForm';
import type { ItemAnswer, MediaProfile } from '@/core/records';

export const CharacterApi = {
  async postCharacterImage(file: PickedFile) {
    const { data } = await apiClient.post<ItemAnswer<MediaProfile>>(
      '/user/character-medias',
      await fileForm(file),
      multipart,
    );
    return data;
  },
};

export function usePostCharacterImage() {
  return useMutation({ mutationFn: (file: PickedFile) => CharacterApi.postCharacterImage(file) });
}
