import { ball } from '../forms';
import { fill, group, line } from '../node';
import type { Placing } from '../node';
import { coral, ink, lilac, paleLilac, white } from '../palette';

/** A round clock of radius 200 about (0, 0); a few minutes are marked on it. */
export const clock = (placing: Placing = {}) =>
  group(
    [
      fill(ball(0, 0, 200), lilac),
      fill(ball(0, 0, 172), white),
      fill('M0 0V-150A150 150 0 0 1 106 -106Z', coral, 0.9),
      ...Array.from({ length: 12 }, (_, hour) =>
        group([line('M0 -150V-138', hour % 3 ? '#D3D0F8' : lilac, 9)], { rotate: hour * 30 }),
      ),
      line('M0 0V-112', ink, 12),
      line('M0 0L64 -64', ink, 12),
      fill(ball(0, 0, 13), ink),
      fill(ball(0, 0, 5), paleLilac),
    ],
    placing,
  );
