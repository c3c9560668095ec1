/*
 * Joins the picker and an upload into one operation with a waiting flag. The inner change does the
 * work and may reject; handleChangeProfileImage sets the flag around it and turns a rejection into
 * a log entry.
 */
import { useState } from 'react';

import type { PickedFile } from '@/core/network/fileForm';
import { logFailure } from '@/core/network/logFailure';
import type { ItemAnswer } from '@/core/records';

import { useImagePermission } from './useImagePermission';

/**
 * Width and height asked of the picker.
 */
const SIZE = 1000;

export interface ChangedImage {
  id: string;
  /** Below the media address. */
  url: string;
}

/** Any mutation that stores a picture. */
export interface ImageUpload {
  mutateAsync: (file: PickedFile) => Promise<ItemAnswer<ChangedImage>>;
}

/** Picks one square picture and stores it. */
export function useImageChange(onChange: (image: ChangedImage) => void, upload: ImageUpload) {
  const [isLoading, setLoading] = useState(false);
  const { handleGetAssets } = useImagePermission();

  async function change(): Promise<void> {
    // A failed pick and a change of mind both give undefined, and end here without an upload.
    const [file] = (await handleGetAssets(SIZE, SIZE)) ?? [];
    if (!file) return;
    const { item } = await upload.mutateAsync(file);
    onChange({ id: item.id, url: item.url });
  }

  async function handleChangeProfileImage(): Promise<void> {
    if (isLoading) return;
    setLoading(true);
    await change().catch((error: unknown) => logFailure('The picture was not changed', error));
    // Reached after a failure too, since the catch above resolves; otherwise the spinner would
    // stay.
    setLoading(false);
  }

  return { isLoading, handleChangeProfileImage };
}
