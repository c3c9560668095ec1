import { useState } from 'react';

import { usePostChatCommentMedia } from '@/chat/chatQueries';
import type { MediaProfile } from '@/core/records';
import { clock } from '@/platform/clock';
import { imagePicker } from '@/platform/imagePicker';
import type { PickedImage } from '@/platform/imagePicker/types';

/** Lets the user choose a photo and sends it, small enough for a phone's network. */
export function useImageUpload() {
  const { mutateAsync: upload } = usePostChatCommentMedia();
  const [isUploading, setUploading] = useState(false);

  async function send(photo: PickedImage): Promise<MediaProfile | undefined> {
    setUploading(true);
    const name = photo.name || `image_${clock.now()}.jpg`;
    const answer = await upload({ ...photo, name }).catch(() => undefined);
    setUploading(false);
    return answer?.item;
  }

  /** Nothing when the user chose none, or when it did not arrive. */
  async function handleImagePick(): Promise<MediaProfile | undefined> {
    const picked = await imagePicker.pick(oneSmallPhoto).catch(() => undefined);
    return picked?.[0] && send(picked[0]);
  }

  return { isUploading, handleImagePick };
}

const oneSmallPhoto = {
  width: 1024,
  height: 1024,
  quality: 0.8,
  isCropped: false,
  isMultiple: false,
};
