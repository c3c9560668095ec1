/*
 * Picks through `launch` and then, if asked to, crops each picture on a canvas, several at a time
 * included.
 */
import { launch } from './launch';
import type { ImagePicker, PickedImage, PickOptions } from './types';

export const imagePicker: ImagePicker = {
  async pick(options) {
    const images = await launch(options);
    if (!images || !options.isCropped) return images;
    return Promise.all(images.map((image) => crop(image, options)));
  },
};

/** A browser has no cropper: takes the largest part around the middle. */
async function crop(picked: PickedImage, { width, height }: PickOptions): Promise<PickedImage> {
  const image = new Image();
  image.src = picked.uri;
  await image.decode();

  // The larger ratio fills the frame: 400 by 300 into 100 by 100 is drawn about 133 by 100,
  // starting at about -17, so both sides lose the same.
  const scale = Math.max(width / image.naturalWidth, height / image.naturalHeight);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const [shownWidth, shownHeight] = [image.naturalWidth * scale, image.naturalHeight * scale];
  canvas
    .getContext('2d')
    ?.drawImage(
      image,
      (width - shownWidth) / 2,
      (height - shownHeight) / 2,
      shownWidth,
      shownHeight,
    );
  // Waits until the picture is drawn, because a blob's address cannot be loaded after this.
  URL.revokeObjectURL(picked.uri);

  const blob = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, picked.type, 0.9),
  );
  if (!blob) throw new Error('The picture could not be cropped');
  // The type comes from the blob, since a browser makes a PNG when it cannot write the type asked
  // for.
  return { name: picked.name, uri: URL.createObjectURL(blob), type: blob.type };
}
