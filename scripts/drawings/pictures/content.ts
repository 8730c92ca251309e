import { ball } from '../art/forms';
import { fill, group } from '../art/node';
import { white } from '../art/palette';
import { areaPictures } from './areas';
import { badgePictures } from './badges';
import { explorePictures } from './explore';
import { kinds } from './kinds';
import { situations, topics } from './motifs';
import { packPictures } from './packs';
import type { Picture } from './picture';
import { expertPictures, guidePictures } from './portraits';

/** Pictures without a background, for the choices of a list. */
const cutOuts = (folder: string, motifs: typeof topics) =>
  Object.entries(motifs).map(([id, motif]): [string, Picture] => [
    `${folder}/${id}`,
    { width: 225, height: 280, art: [group(motif, { at: [112, 146], scale: 1.04 })] },
  ]);

interface Disc {
  width: number;
  height: number;
  colour: string;
  /** The motif's size, as a part of the width, and how far below the disc's centre it is. */
  size: number;
  down: number;
}

/** A motif of each area on a round ground. */
const onDisc = (folder: string, { width, height, colour, size, down }: Disc) =>
  Object.entries(topics).map(([id, motif]): [string, Picture] => {
    const centre: [number, number] = [width / 2, height / 2];
    const art = [
      fill(ball(...centre, width / 2), colour),
      group(motif, { at: [centre[0], centre[1] + down], scale: (size * width) / 225 }),
    ];
    return [`${folder}/${id}`, { width, height, art }];
  });

/** The pictures that come with the content. */
export const contentPictures: Record<string, Picture> = {
  ...areaPictures,
  ...badgePictures,
  ...expertPictures,
  ...explorePictures,
  ...guidePictures,
  ...packPictures,
  ...Object.fromEntries([
    ...cutOuts('topics', topics),
    ...cutOuts('situations', situations),
    ...cutOuts('kinds', kinds),
    // Covers stand upright at the end of a yellow card. In headers, buttons lie over their upper half.
    ...onDisc('covers', { width: 225, height: 280, colour: '#FFF2BF', size: 0.62, down: 24 }),
    // Pictures of games stand on grounds of many colours.
    ...onDisc('games', { width: 240, height: 240, colour: white, size: 0.74, down: 4 }),
  ]),
};
