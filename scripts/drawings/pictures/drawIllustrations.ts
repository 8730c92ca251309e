import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

import { toSvg } from '../art/toSvg';
import type { Picture } from './picture';
import * as spots from './spots';

const FOLDER = 'assets/images';
/** Browsers always load the file without a density, so it has enough pixels for the finest screens. */
const FINEST = 3;
const DENSITIES = [1, 2, 3];

const render = ({ width, height, art }: Picture, side: number) =>
  sharp(Buffer.from(toSvg(width, height, art)), { density: 72 * 4 })
    .resize(side)
    .png({ palette: true, quality: 95, effort: 10 });

/** Writes the pictures that ship with the app. */
export async function drawIllustrations() {
  mkdirSync(FOLDER, { recursive: true });
  const { sliderThumbImage, gender, ...others } = spots;
  for (const [name, picture] of Object.entries(others))
    await render(picture, 150 * FINEST).toFile(`${FOLDER}/${name}.png`);
  await render(gender, 75 * FINEST).toFile(`${FOLDER}/gender.png`);
  // The platform's slider draws its thumb in the size of the file, so each density has its own file.
  for (const density of DENSITIES) {
    const ending = density === 1 ? '.png' : `@${density}x.png`;
    await render(sliderThumbImage, 20 * density).toFile(`${FOLDER}/sliderThumbImage${ending}`);
  }
}
