import { logoHalves } from '@/components/logoHalves';

import { moved } from './node';

export const ball = (x: number, y: number, r: number) => oval(x, y, r, r);

export const oval = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

export const box = (x: number, y: number, width: number, height: number, r = 0) => {
  const [w, h] = [width - 2 * r, height - 2 * r];
  return (
    `M${x + r} ${y}h${w}a${r} ${r} 0 0 1 ${r} ${r}v${h}a${r} ${r} 0 0 1 ${-r} ${r}` +
    `h${-w}a${r} ${r} 0 0 1 ${-r} ${-r}v${-h}a${r} ${r} 0 0 1 ${r} ${-r}Z`
  );
};

/** A whole heart about (0, 0), 2 wide and 1.9 high. */
const HEART =
  'M0 -0.52C0.16 -0.82 0.36 -0.95 0.56 -0.95C0.82 -0.95 1 -0.74 1 -0.46C1 0.1 0.5 0.6 0.12 0.89C0.05 0.95 -0.05 0.95 -0.12 0.89C-0.5 0.6 -1 0.1 -1 -0.46C-1 -0.74 -0.82 -0.95 -0.56 -0.95C-0.36 -0.95 -0.16 -0.82 0 -0.52Z';

export const heart = (x: number, y: number, r: number, rotate = 0) =>
  moved(HEART, { at: [x, y], scale: r, rotate });

/** A half of the mark, `height` high; the point where its straight edge meets its top is (x, y). */
export const halfHeart = (side: 'left' | 'right', x: number, y: number, height: number) =>
  moved(logoHalves.right.d, {
    at: [x, y],
    scale: [((side === 'left' ? -1 : 1) * height) / 100, height / 100],
  });
