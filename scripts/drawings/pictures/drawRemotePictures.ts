import { encode } from 'blurhash';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import sharp from 'sharp';

import { toSvg } from '../art/toSvg';
import { remotePictures } from './catalogue';
import { contentPictures } from './content';
import type { Picture } from './picture';

const FOLDER = 'assets/remote';
/** The number of BlurHash components on each axis: many, as some previews fill the screen. */
const DETAIL = 9;

/** Twice the size it is drawn at: the resizing service makes smaller ones of it, never larger ones. */
const rendered = ({ width, height, art }: Picture) =>
  sharp(Buffer.from(toSvg(width, height, art)), { density: 2 * 72 });

async function blurHashOf(picture: Picture) {
  const { data, info } = await rendered(picture)
    .resize(64, 64, { fit: 'fill' })
    .flatten({ background: '#FFF' })
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return encode(new Uint8ClampedArray(data), info.width, info.height, DETAIL, DETAIL);
}

async function store(name: string, picture: Picture) {
  const file = `${name}.webp`;
  mkdirSync(dirname(`${FOLDER}/${file}`), { recursive: true });
  await rendered(picture)
    .webp({ quality: 82, alphaQuality: 90, effort: 6 })
    .toFile(`${FOLDER}/${file}`);
  return file;
}

/**
 * Writes the pictures that the storage bucket holds. Those that the app knows by name get an index of
 * their sizes and blurred previews; the others come with the content that shows them.
 */
export async function drawRemotePictures() {
  const entries = Object.entries(remotePictures).map(async ([name, picture]) => {
    const file = await store(name, picture);
    const [width, height] = [2 * picture.width, 2 * picture.height];
    return [name, { file, width, height, blurHash: await blurHashOf(picture) }] as const;
  });
  await Promise.all(Object.entries(contentPictures).map(([name, picture]) => store(name, picture)));
  const index = Object.fromEntries(await Promise.all(entries));
  writeFileSync(`${FOLDER}/index.json`, `${JSON.stringify(index, null, 2)}\n`);
}
