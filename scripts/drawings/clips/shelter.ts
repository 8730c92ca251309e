/*
 * Shows rain falling on an umbrella under which two partners come to stand. The drops are computed
 * first, each with its own column, landing height and rhythm, and the umbrella sits at the height
 * from which their landing curve is measured. The partners stop at frame 46, just before the
 * umbrella opens to its full width.
 */
import { actor } from '../animations/actor';
import { line } from '../art/node';
import { mint } from '../art/palette';
import { kim, robin } from '../art/partners';
import { umbrella } from '../art/things/weather';
import type { Layer } from '../lottie/animation';
import { keys } from '../lottie/track';
import { MIDDLE, swaying } from './film';

const FLOOR = 1010;

const SHIELD = 410;

/** Falls until the umbrella or the ground stops it, again and again. */
const drops = Array.from({ length: 22 }, (_, index): Layer => {
  // Spreads the drops over 44 to 675 without repeating a column: 44, 307, 570, 201 and so on.
  const x = 44 + ((index * 263) % 632);
  const aside = Math.abs(x - MIDDLE) / 300;
  // The umbrella's top counts as half an ellipse, 300 wide to either side and 270 high. A drop 180
  // from MIDDLE has `aside` 0.6 and ends at 410 - 270 * 0.8 = 194. From 300 on it falls to 900,
  // which also keeps the root from going negative.
  const end = aside < 1 ? SHIELD - 270 * Math.sqrt(1 - aside ** 2) : 900;
  const time = Math.max(Math.round(end / 17), 10);
  const start = (index * 7) % time;
  // The first fall begins at or before frame 0, so drops start out of step. The landing key lies
  // 0.01 before the next fall and holds, so the drop jumps back up instead of gliding.
  const falls = Array.from({ length: Math.ceil(600 / time) }, (_, fall) => fall * time - start);
  return {
    name: `Drop ${index}`,
    art: [line('M4 -16L-4 16', mint, 8)],
    at: keys<[number, number]>(
      ...falls.flatMap((at): [number, [number, number], 'linear' | 'hold'][] => [
        [at, [x + 20, -40], 'linear'],
        [at + time - 0.01, [x, end], 'hold'],
      ]),
    ),
  };
});

const sheltered = (['left', 'right'] as const).flatMap(side => {
  const sign = side === 'left' ? -1 : 1;
  return actor({
    partner: side === 'left' ? kim : robin,
    side,
    size: 0.88,
    at: keys<[number, number]>(
      [0, [MIDDLE + sign * 560, FLOOR], 'out'],
      [46, [MIDDLE + sign * 42, FLOOR]],
    ),
    rotate: keys<number>([0, sign * 10, 'out'], [50, 0]),
    turn: -sign * 0.6,
    headAt: [98, -68],
    tilt: swaying(2, 170, -8),
    moods: [
      [0, 'surprised'],
      [56, 'happy'],
      [130, 'laughing'],
    ],
  });
});

/** One umbrella keeps the rain from both. */
export const shelter: Layer[] = [
  ...drops,
  {
    name: 'Umbrella',
    art: [umbrella(230)],
    at: [MIDDLE, SHIELD],
    scale: keys<[number, number]>(
      [0, [0.4, 2.2], 'out'],
      [30, [0.4, 2.2], 'out'],
      [48, [2.75, 2.5]],
      [60, [2.6, 2.55]],
    ),
    rotate: swaying(1.2),
  },
  ...sheltered,
];
