import svgpath from 'svgpath';

/** A drawing is a tree of these. It can be written as SVG, as layers of an animation or as a component. */
export type Node = Shape | Group;

export interface Shape {
  d: string;
  fill?: string;
  stroke?: string;
  width?: number;
  dash?: [length: number, gap: number];
  opacity?: number;
}

export interface Placing {
  at?: [x: number, y: number];
  rotate?: number;
  scale?: number | [x: number, y: number];
  opacity?: number;
  /** Only what lies inside this outline shows; it moves with the group. */
  clip?: string;
}

export interface Group extends Placing {
  children: Node[];
}

export const fill = (d: string, colour: string, opacity?: number): Shape => ({
  d,
  fill: colour,
  ...(opacity !== undefined && { opacity }),
});

/** Lines always have round ends and joints. */
export const line = (d: string, colour: string, width: number, opacity?: number): Shape => ({
  d,
  stroke: colour,
  width,
  ...(opacity !== undefined && { opacity }),
});

/** Dashes stand for what is still missing. */
export const dashed = (d: string, colour: string, width: number): Shape => ({
  ...line(d, colour, width),
  dash: [width * 2.4, width * 2.6],
});

export const group = (children: Node[], placing: Placing = {}): Group => ({ children, ...placing });

/** The outline itself moved and scaled, where a group would scale its lines as well. */
export function moved(d: string, { at = [0, 0], rotate = 0, scale = 1 }: Placing) {
  const [x, y = x] = [scale].flat() as [number, number?];
  return svgpath(d)
    .abs()
    .scale(x, y)
    .rotate(rotate)
    .translate(...at)
    .round(1)
    .toString();
}
