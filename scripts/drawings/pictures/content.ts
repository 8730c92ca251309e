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

/** Stands beside a choice, on any ground. */
const cutOuts = (folder: string, motifs: typeof topics) =>
  Object.entries(motifs).map(([id, motif]): [string, Picture] => [
    `${folder}/${id}`,
    { width: 225, height: 280, art: [group(motif, { at: [112, 146], scale: 1.04 })] },
  ]);

/** Covers of quizzes stand upright at the end of a yellow card, pictures of games on many colours. */
const onDisc = (folder: string, width: number, height: number, disc: string) =>
  Object.entries(topics).map(([id, motif]): [string, Picture] => {
    const centre: [number, number] = [width / 2, height / 2];
    const art = [
      fill(ball(...centre, width / 2), disc),
      group(motif, { at: [centre[0], centre[1] + 4], scale: (0.74 * width) / 225 }),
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
    ...onDisc('covers', 225, 280, '#FFF2BF'),
    ...onDisc('games', 240, 240, white),
  ]),
};
