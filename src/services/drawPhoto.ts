import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { Drawing, Photo } from './photoTypes';

/** Redraws a photo. This applies the rotation that cameras only store in the metadata. */
export async function drawPhoto(source: string, options: Drawing = {}): Promise<Photo> {
  const { region, size, quality = 1 } = options;
  const image = ImageManipulator.manipulate(source);
  try {
    if (region) image.crop(region);
    if (size) image.resize(size);
    const drawn = await image.renderAsync();
    const { uri, width, height } = await drawn.saveAsync({
      format: SaveFormat.JPEG,
      compress: quality,
    });
    // The garbage collector would release the memory only much later.
    drawn.release();
    return { uri, width, height };
  } finally {
    image.release();
  }
}
