import type { Drawing, Photo } from './photoTypes';

const JPEG = 'image/jpeg';

/** Browsers draw photos themselves, as the library would take seconds and block the page meanwhile. */
export async function drawPhoto(source: string, options: Drawing = {}): Promise<Photo> {
  const { region, size, quality = 1, isKept } = options;
  const image = new Image();
  image.src = source;
  await image.decode();
  const { naturalWidth, naturalHeight } = image;
  const from = region ?? { originX: 0, originY: 0, width: naturalWidth, height: naturalHeight };

  const canvas = document.createElement('canvas');
  const width = Math.round(size?.width ?? from.width);
  const height = Math.round(size?.height ?? (width * from.height) / from.width);
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d')!;
  // In a JPEG, transparent areas would become black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(
    image,
    from.originX,
    from.originY,
    from.width,
    from.height,
    0,
    0,
    width,
    height,
  );

  if (isKept) return { uri: canvas.toDataURL(JPEG, quality), width, height };
  const file = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, JPEG, quality));
  if (!file) throw new Error('The photo is too large for this browser');
  return { uri: URL.createObjectURL(file), width, height };
}
