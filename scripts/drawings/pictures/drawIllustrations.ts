import { mkdirSync } from 'node:fs';

import sharp from 'sharp';

import { toSvg } from '../art/toSvg';
import * as spots from './spots';

const FOLDER = 'assets/images';
const DENSITIES = [1, 2, 3];
/** Points on screen. */
const sizes: Partial<Record<string, number>> = { gender: 75, sliderThumbImage: 20 };

/** Writes the pictures that ship with the app, once for each density of screen. */
export async function drawIllustrations() {
  mkdirSync(FOLDER, { recursive: true });
  for (const [name, { width, height, art }] of Object.entries(spots)) {
    for (const density of DENSITIES) {
      const points = sizes[name] ?? 150;
      const ending = density === 1 ? '.png' : `@${density}x.png`;
      await sharp(Buffer.from(toSvg(width, height, art)), { density: 72 * 4 })
        .resize(points * density)
        .png({ palette: true, quality: 95, effort: 10 })
        .toFile(`${FOLDER}/${name}${ending}`);
    }
  }
}
