import { fill, group, line } from '../node';
import type { Placing } from '../node';
import { coral, ink, salmon, white, yellow } from '../palette';

/** A cloud 200 wide about (0, 0); a small storm has its bolt. */
export const cloud = (placing: Placing = {}, { hasBolt = false } = {}) =>
  group(
    [
      fill(
        'M-86 34C-112 34 -120 4 -96 -8C-98 -38 -62 -50 -44 -34C-30 -66 24 -66 36 -34C62 -50 96 -30 88 -4C112 8 104 34 82 34Z',
        white,
      ),
      ...(hasBolt ? [fill('M4 20L-26 74H-4L-14 116L30 56H8L20 20Z', yellow)] : []),
    ],
    placing,
  );

/** A waxing moon 124 wide about (0, 0). */
export const moon = (colour: string, placing: Placing = {}) =>
  group([fill('M28 -56A62 62 0 1 0 56 28A52 52 0 0 1 28 -56Z', colour)], placing);

const SCALLOPS = 'Q97 -18 77 0Q58 -18 39 0Q19 -18 0 0Q-19 -18 -39 0Q-58 -18 -77 0Q-97 -18 -116 0Z';

/** An open umbrella 232 wide; its rim is at (0, 0), its stick `stick` long below. */
export const umbrella = (stick: number, placing: Placing = {}) =>
  group(
    [
      line(`M0 -110V${stick}`, ink, 7),
      fill(`M-116 0C-112 -74 -62 -106 0 -106S112 -74 116 0${SCALLOPS}`, coral),
      fill('M-39 0C-34 -60 -18 -96 0 -106C18 -96 34 -60 39 0Q19 -18 0 0Q-19 -18 -39 0Z', salmon),
    ],
    placing,
  );
