import { group } from '../art/node';
import { areaPictures } from './areas';
import { situations, topics } from './motifs';
import type { Picture } from './picture';

/** Stands beside a choice, on any ground. */
const cutOuts = (folder: string, motifs: typeof topics) =>
  Object.entries(motifs).map(([id, motif]): [string, Picture] => [
    `${folder}/${id}`,
    { width: 225, height: 280, art: [group(motif, { at: [112, 146], scale: 1.04 })] },
  ]);

/** The pictures that come with the content. */
export const contentPictures: Record<string, Picture> = {
  ...areaPictures,
  ...Object.fromEntries([...cutOuts('topics', topics), ...cutOuts('situations', situations)]),
};
