import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import svgpath from 'svgpath';

/** Side of the box in which the icon family is drawn; its strokes are 24 wide there. */
export const BOX = 256;

const assets = join(dirname(require.resolve('@phosphor-icons/core')), '../assets');

export interface Placing {
  /** Which of the glyph's sub-paths to take; all when absent. */
  only?: number[];
  /** Size relative to the family's own, about the centre of the box. */
  scale?: number;
  /** Where the centre of the box goes. */
  at?: [x: number, y: number];
  rotate?: number;
}

/** A glyph of the family, or some of its sub-paths, placed in the 256 box. "name" is bold, "name:fill" solid. */
export function piece(glyph: string, placing: Placing = {}) {
  const [name, weight = 'bold'] = glyph.split(':');
  const file = weight === 'regular' ? `${name}.svg` : `${name}-${weight}.svg`;
  const svg = readFileSync(join(assets, weight, file), 'utf8');
  const all = [...svg.matchAll(/ d="([^"]+)"/g)].map(match => match[1]).join('');
  return place(all, placing);
}

export function place(data: string, { only, scale = 1, at = [128, 128], rotate = 0 }: Placing) {
  const subPaths =
    svgpath(data)
      .abs()
      .toString()
      .match(/M[^M]*/g) ?? [];
  const chosen = only ? subPaths.filter((_, index) => only.includes(index)) : subPaths;
  return svgpath(chosen.join(''))
    .translate(-BOX / 2, -BOX / 2)
    .rotate(rotate)
    .scale(scale)
    .translate(at[0], at[1])
    .toString();
}

export function toBox(data: string, box: number) {
  return svgpath(data)
    .abs()
    .scale(box / BOX)
    .round(2)
    .rel()
    .round(2)
    .toString();
}
