import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

import { box } from '../art/forms';
import { fill } from '../art/node';
import type { Node } from '../art/node';
import { lilac, mint, white } from '../art/palette';
import { toSvg } from '../art/toSvg';
import { mark } from './mark';

const SIDE = 1024;
const MIDDLE = SIDE / 2;

/** Android cuts its own shape out of the middle two thirds, so the mark stays smaller there. */
const drawings: Record<string, { side: number; art: Node[] }> = {
  icon: {
    side: SIDE,
    art: [fill(box(0, 0, SIDE, SIDE), lilac), ...mark(MIDDLE, MIDDLE, 520, white, mint)],
  },
  'adaptive-icon': { side: SIDE, art: mark(MIDDLE, MIDDLE, 372, white, mint) },
  'adaptive-icon-monochrome': { side: SIDE, art: mark(MIDDLE, MIDDLE, 372, white, white) },
  splash: { side: 600, art: mark(MIDDLE, MIDDLE, 700, white, mint) },
  notification: { side: 96, art: mark(MIDDLE, MIDDLE, 760, white, white) },
  favicon: {
    side: 96,
    art: [fill(box(0, 0, SIDE, SIDE, 230), lilac), ...mark(MIDDLE, MIDDLE, 640, white, mint)],
  },
};

export async function drawAppIcons() {
  mkdirSync('assets/app', { recursive: true });
  for (const [name, { side, art }] of Object.entries(drawings))
    await sharp(Buffer.from(toSvg(SIDE, SIDE, art)))
      .resize(side)
      .png({ palette: true, quality: 100 })
      .toFile(`assets/app/${name}.png`);
}
