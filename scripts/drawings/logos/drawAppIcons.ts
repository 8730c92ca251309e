/*
 * Draws the app's icons, splash and favicon from one two-part mark and saves them as PNG files.
 * The art is laid out once, when the module loads, in a square of 1024 units; `side` is just the
 * pixel width it is scaled to afterwards. `drawings` calls `mark` above its definition, which
 * works because function declarations are hoisted.
 */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

import { logoHalves } from '@/components/logoHalves';

import { box } from '../art/forms';
import { fill, type Node, moved } from '../art/node';
import { lilac, mint, white } from '../art/palette';
import { toSvg } from '../art/toSvg';

const SIDE = 1024;
const MIDDLE = SIDE / 2;

/** Android cuts its own shape out of the middle two thirds, so the mark stays smaller there. */
const drawings: Record<string, { side: number; art: Node[] }> = {
  'assets/app/icon': {
    side: SIDE,
    art: [fill(box(0, 0, SIDE, SIDE), lilac), ...mark(MIDDLE, MIDDLE, 520, white, mint)],
  },
  'assets/app/adaptive-icon': { side: SIDE, art: mark(MIDDLE, MIDDLE, 372, white, mint) },
  'assets/app/adaptive-icon-monochrome': {
    side: SIDE,
    art: mark(MIDDLE, MIDDLE, 372, white, white),
  },
  'assets/app/splash': { side: 600, art: mark(MIDDLE, MIDDLE, 700, white, mint) },
  'assets/app/notification': { side: 96, art: mark(MIDDLE, MIDDLE, 760, white, white) },
  'public/favicon': {
    side: 96,
    art: [fill(box(0, 0, SIDE, SIDE, 230), lilac), ...mark(MIDDLE, MIDDLE, 640, white, mint)],
  },
};

export async function drawAppIcons() {
  // Creates the folder for the app's images; `public` must already exist for the favicon.
  mkdirSync('assets/app', { recursive: true });
  for (const [path, { side, art }] of Object.entries(drawings))
    await sharp(Buffer.from(toSvg(SIDE, SIDE, art)))
      .resize(side)
      .png({ palette: true, quality: 100 })
      .toFile(`${path}.png`);
}

/** The mark as the app shows it, `size` high about (x, y). */
function mark(x: number, y: number, size: number, left: string, right: string): Node[] {
  // For a size of 520 the mark is about 642 wide and starts at x 191. The left half is scaled to
  // 2.756 and placed at y 435, the right to 5.2 at (469, 252).
  const width = 1.234 * size;
  const small = 0.53 * size;
  const start = x - width / 2;
  const bottom = y + size / 2;
  return [
    fill(
      moved(logoHalves.left.d, {
        at: [start, bottom - 0.095 * width - small],
        scale: small / 100,
      }),
      left,
    ),
    fill(
      moved(logoHalves.right.d, {
        at: [start + width - 0.7 * size, y - size / 2],
        scale: size / 100,
      }),
      right,
    ),
  ];
}
