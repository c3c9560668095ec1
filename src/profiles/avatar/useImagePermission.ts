/*
 * Turns the hook's options into a call of the platform's image picker. By default it asks for one
 * cropped picture.
 */
import type { PickedFile } from '@/core/network/fileForm';
import { imagePicker } from '@/platform/imagePicker';

interface Options {
  multiple?: boolean;
  cropping?: boolean;
  maxImageCount?: number;
}

export function useImagePermission({
  multiple = false,
  cropping = true,
  maxImageCount,
}: Options = {}) {
  /** Nothing when the pick failed or the person changed their mind. */
  async function handleGetAssets(width: number, height: number): Promise<PickedFile[] | undefined> {
    // The await below matters: with a bare return, a rejected pick would leave the function
    // without passing through this catch.
    try {
      return await imagePicker.pick({
        width,
        height,
        isCropped: cropping,
        isMultiple: multiple,
        maxCount: maxImageCount,
      });
    } catch (error) {
      console.error('No picture could be picked:', error);
      return undefined;
    }
  }

  return { handleGetAssets };
}
