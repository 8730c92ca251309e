import { box, halfHeart, heart } from '../art/forms';
import { duo } from '../art/halfFolk';
import { fill, group } from '../art/node';
import type { Node } from '../art/node';
import { coral, lilac, mint, salmon, teal, white } from '../art/palette';
import { cup } from '../art/things/home';
import { steam } from '../art/things/sparks';
import { trophy } from './emoji';
import type { Picture } from './picture';

const SIDE = 240;

/** Shown in a shield, which cuts off the lower corners. */
const badge = (ground: string, tone: string, ...motif: Node[]): Picture => ({
  width: SIDE,
  height: SIDE,
  art: [
    fill(box(0, 0, SIDE, SIDE), ground),
    fill(halfHeart('left', 117, 8, 230) + halfHeart('right', 123, 8, 230), tone),
    group(motif, { at: [SIDE / 2, SIDE / 2] }),
  ],
});

/** An arch of `count` hearts above the motif: as many as the challenge asks for. */
const arch = (count: number, colour: string) =>
  fill(
    Array.from({ length: count }, (_, index) => {
      const angle = ((index - (count - 1) / 2) * Math.PI) / 7;
      return heart(92 * Math.sin(angle), 14 - 92 * Math.cos(angle), 13, (angle * 180) / Math.PI);
    }).join(''),
    colour,
  );

export const badgePictures: Record<string, Picture> = {
  'badges/cchallengefivetalks000001': badge(
    lilac,
    '#9690F3',
    arch(5, white),
    duo(['glad', 'glad'], { at: [0, -36], scale: 1.12 }),
  ),
  'badges/cchallengefourcups0000001': badge(
    teal,
    '#8CC4C9',
    ...[-94, -76, 76, 94].map(x => steam(x, -10, white)),
    duo(['tender', 'tender'], { at: [0, -76], scale: 0.86 }),
    cup('white', { at: [0, 48], scale: 1.9 }),
    fill(heart(0, 54, 17), coral),
  ),
  'badges/cchallengebestofthree0001': badge(
    coral,
    salmon,
    arch(3, mint),
    group(trophy.art, { at: [-72, -48], scale: 1.12 }),
  ),
};
