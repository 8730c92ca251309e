import svgpath from 'svgpath';

import type { Node, Shape } from '../art/node';
import { toKeys, toProperty } from './track';
import type { Key } from './track';

type Point = [x: number, y: number];

const rounded = (value: number) => Math.round(value * 10) / 10;

const paintOf = (colour: string) => ({
  a: 0,
  k: [1, 3, 5].map(at => Math.round((parseInt(colour.slice(at, at + 2), 16) / 255) * 1000) / 1000),
});

interface Outline {
  c: boolean;
  v: Point[];
  i: Point[];
  o: Point[];
}

/** The outlines of a path, each with its tangents relative to its points. */
function outlines(d: string): Outline[] {
  const list: Outline[] = [];
  const add = (x: number, y: number, incoming: Point = [0, 0]) => {
    const last = list.at(-1)!;
    last.v.push([x, y]);
    last.i.push(incoming);
    last.o.push([0, 0]);
  };
  const curve = (x: number, y: number, [x1, y1, x2, y2, ex, ey]: number[]) => {
    const last = list.at(-1)!;
    last.o[last.o.length - 1] = [x1! - x, y1! - y];
    add(ex!, ey!, [x2! - ex!, y2! - ey!]);
  };
  svgpath(d)
    .abs()
    .unarc()
    .unshort()
    .iterate(([command, ...n], _index, x, y) => {
      if (command === 'M') {
        list.push({ c: false, v: [], i: [], o: [] });
        add(n[0]!, n[1]!);
      } else if (command === 'L') add(n[0]!, n[1]!);
      else if (command === 'H') add(n[0]!, y);
      else if (command === 'V') add(x, n[0]!);
      else if (command === 'C') curve(x, y, n);
      else if (command === 'Q') {
        const [qx, qy, ex, ey] = n as [number, number, number, number];
        const third = (from: number, to: number) => from + (2 / 3) * (to - from);
        curve(x, y, [third(x, qx), third(y, qy), third(ex, qx), third(ey, qy), ex, ey]);
      } else if (command === 'Z') list.at(-1)!.c = true;
    });
  return list.map(closeNeatly);
}

/** A closing point that repeats the first one would show as a kink. */
function closeNeatly({ c, v, i, o }: Outline): Outline {
  const [first, last] = [v[0]!, v.at(-1)!];
  if (c && v.length > 2 && Math.hypot(first[0] - last[0], first[1] - last[1]) < 0.1) {
    i[0] = i.at(-1)!;
    [v, i, o] = [v.slice(0, -1), i.slice(0, -1), o.slice(0, -1)];
  }
  const fine = (points: Point[]) => points.map(([x, y]): Point => [rounded(x), rounded(y)]);
  return { c, v: fine(v), i: fine(i), o: fine(o) };
}

export const toPath = (d: string) => outlines(d).map(k => ({ ty: 'sh', ks: { a: 0, k } }));

const still = {
  ty: 'tr',
  p: { a: 0, k: [0, 0] },
  a: { a: 0, k: [0, 0] },
  s: { a: 0, k: [100, 100] },
  r: { a: 0, k: 0 },
  o: { a: 0, k: 100 },
};

function shape({ d, fill, stroke, width = 0, opacity = 1 }: Shape, extra: object[]) {
  const o = { a: 0, k: Math.round(opacity * 100) };
  // A shape without colours isn't drawn: it only gives a layer its size.
  if (!stroke && !fill) return { ty: 'gr', it: [...toPath(d), still] };
  const paint = stroke
    ? { ty: 'st', c: paintOf(stroke), o, w: { a: 0, k: width }, lc: 2, lj: 2 }
    : { ty: 'fl', c: paintOf(fill ?? ''), o, r: 1 };
  return { ty: 'gr', it: [...toPath(d), ...extra, paint, still] };
}

/**
 * The format draws its first shape on top, ours last. Only a layer can clip, so what a group would cut off shows.
 * `extra` is added to every outline, such as a trim.
 */
export function toShapes(nodes: Node[], extra: object[] = []): object[] {
  return [...nodes].reverse().map(node => {
    if ('d' in node) return shape(node, extra);
    const { at = [0, 0], rotate = 0, scale = 1, opacity = 1, children } = node;
    const [x, y = x] = [scale].flat() as [number, number?];
    const placing = {
      ...still,
      p: toProperty(at),
      s: toProperty([x, y], 100),
      r: toProperty(rotate),
      o: toProperty(opacity, 100),
    };
    return { ty: 'gr', it: [...toShapes(children, extra), placing] };
  });
}

export function toMorph(colour: string, { keys }: { keys: Key<string>[] }) {
  const outline = { a: 1, k: toKeys(keys, outlines) };
  const paint = { ty: 'fl', c: paintOf(colour), o: { a: 0, k: 100 }, r: 1 };
  return [{ ty: 'gr', it: [{ ty: 'sh', ks: outline }, paint, still] }];
}
