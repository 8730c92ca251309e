/*
 * Gathers four word marks, each fitted between its own left and right edge and set on its own
 * baseline, and writes them under their keys to one JSON file.
 */
import { writeFileSync } from 'node:fs';

import { letters } from './letters';

/** Each in the canvas of its component. */
export function drawWordMarks() {
  const marks = {
    twained: letters('twained', 'fredoka', { left: 10, right: 104, baseline: 29.5 }),
    kindora: letters('kindora', 'nunito', { left: 17, right: 98, baseline: 25 }),
    kindoraLine: letters('COUNSELLING', 'nunito', {
      left: 17.5,
      right: 97.5,
      baseline: 37,
      letterSpacing: 0.3,
    }),
    title: letters('twained', 'fredoka', { left: 56, right: 213, baseline: 35.5 }),
  };
  writeFileSync('assets/wordmarks.json', `${JSON.stringify(marks, null, 1)}\n`);
}
