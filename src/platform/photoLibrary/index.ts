/*
 * Fetches a picture, turns it into a PNG if it is none, and has the browser download it through a
 * link that is clicked by script. The call is recorded before anything can fail.
 */
import { recordCall } from '@/platform/localPlatform';

import type { PhotoLibrary } from './types';

async function toPng(picture: Blob): Promise<Blob> {
  // A PNG keeps its bytes; any other type is decoded and drawn anew.
  if (picture.type === 'image/png') return picture;
  const image = await createImageBitmap(picture);
  const canvas = new OffscreenCanvas(image.width, image.height);
  canvas.getContext('2d')?.drawImage(image, 0, 0);
  return canvas.convertToBlob({ type: 'image/png' });
}

/** A browser keeps no photos: it downloads them. */
export const photoLibrary: PhotoLibrary = {
  mayAdd: () => Promise.resolve(true),
  async add(url, fileName) {
    recordCall('photoLibrary', 'add', fileName);
    const answer = await fetch(url);
    // `fetch` rejects only when no answer comes, so a 404 has to be caught here.
    if (!answer.ok) throw new Error(`The picture was answered with ${answer.status}`);
    const address = URL.createObjectURL(await toPng(await answer.blob()));
    const link = document.createElement('a');
    Object.assign(link, { href: address, download: fileName }).click();
    setTimeout(() => URL.revokeObjectURL(address), 60_000); // the download reads it first
  },
};
