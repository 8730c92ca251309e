import { encode } from 'blurhash';
import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';

import { Refusal } from '../http/checks';

export interface StoredPicture {
  fileName: string;
  blurHash: string;
}

const BLUR_HASH_WIDTH = 32;

/** A small file can decode to a picture that fills the memory. */
const MAX_PIXELS = 100_000_000;

async function blurHashOf(picture: Sharp): Promise<string> {
  const { data, info } = await picture
    .clone()
    .resize(BLUR_HASH_WIDTH)
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return encode(new Uint8ClampedArray(data), info.width, info.height, 4, 3);
}

/** The photos that people upload. Their names can't be guessed, for they are served without a token. */
export function pictureStore(folder: string) {
  const pathOf = ({ fileName }: StoredPicture) => join(folder, fileName);
  return {
    async add(content: Buffer): Promise<StoredPicture> {
      const picture = sharp(content, { limitInputPixels: MAX_PIXELS }).rotate();
      const jpeg = await picture
        .clone()
        .jpeg()
        .toBuffer()
        .catch(() => {
          throw new Refusal(415, 'The file is no picture');
        });
      const stored = { fileName: `${randomUUID()}.jpg`, blurHash: await blurHashOf(picture) };
      mkdirSync(folder, { recursive: true });
      writeFileSync(pathOf(stored), jpeg);
      return stored;
    },

    remove: (picture: StoredPicture | undefined) => {
      if (picture) rmSync(pathOf(picture), { force: true });
    },

    read: (fileName: string): Buffer | undefined => {
      const path = join(folder, fileName);
      return /^[\w-]+\.jpg$/.test(fileName) && existsSync(path) ? readFileSync(path) : undefined;
    },
  };
}

export type PictureStore = ReturnType<typeof pictureStore>;
