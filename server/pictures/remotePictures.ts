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

/** As the resizing service does it: never wider than stored, and as stored without a width. */
export const resize = (picture: Buffer, width: string | null): Promise<Buffer> | Buffer =>
  width
    ? sharp(picture)
        .resize({
          width: Math.min(Number(width) || MAX_WIDTH, MAX_WIDTH),
          withoutEnlargement: true,
        })
        .webp()
        .toBuffer()
    : picture;
