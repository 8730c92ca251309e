import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

const FOLDER = join(__dirname, '../../assets/remote');
const MAX_WIDTH = 2000;

/** A picture of the bucket, as "folder/name.webp". */
export function readRemotePicture(name: string): Buffer | undefined {
  const path = join(FOLDER, name);
  return /^([\w-]+\/)*[\w-]+\.webp$/.test(name) && existsSync(path)
    ? readFileSync(path)
    : undefined;
}

/** As the resizing service does it: `w` is the width, never above the stored one, `blur` a radius. */
export function rendition(picture: Buffer, query: URLSearchParams): Promise<Buffer> {
  const width = Math.min(Number(query.get('w')) || MAX_WIDTH, MAX_WIDTH);
  const resized = sharp(picture).resize({ width, withoutEnlargement: true });
  const blur = Number(query.get('blur'));
  return (blur ? resized.blur(Math.min(blur, 100)) : resized).webp().toBuffer();
}
