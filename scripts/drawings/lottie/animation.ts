import type { Node } from '../art/node';
import { toMorph, toPath, toShapes } from './toShapes';
import { toProperty } from './track';
import type { Key, Track } from './track';

/** All parts of a layer move together. A layer without art only moves the layers whose `parent` it is. */
export interface Layer {
  name: string;
  art?: Node[];
  at?: Track<[number, number]>;
  /** The point of the art that `at` places, and about which it turns and grows. */
  origin?: [number, number];
  rotate?: Track<number>;
  scale?: Track<number | [number, number]>;
  opacity?: Track<number>;
  /** How much of each line is drawn, from its start: 0 to 1. */
  drawn?: Track<number>;
  /** One coloured form that changes its outline; all outlines have the same points. */
  morph?: { colour: string; outlines: { keys: Key<string>[] } };
  /** Only what lies inside this outline shows. */
  clip?: string;
  from?: number;
  to?: number;
  parent?: Layer;
}

export interface Animation {
  width: number;
  height: number;
  frames: number;
  /** The position, from 0 to 1, that is shown when nothing may move. By default the end. */
  still?: number;
  /** Later layers lie on top. */
  layers: Layer[];
}

const both = (track: Track<number | [number, number]>): Track<[number, number]> => {
  const pair = (value: number | [number, number]): [number, number] =>
    typeof value === 'number' ? [value, value] : value;
  if (typeof track === 'number' || Array.isArray(track)) return pair(track);
  return { keys: track.keys.map(([frame, value, ease]) => [frame, pair(value), ease]) };
};

function toLayer(layer: Layer, { layers, frames }: Animation) {
  const { art, morph, drawn, clip, parent } = layer;
  const trim =
    drawn === undefined
      ? []
      : [{ ty: 'tm', s: { a: 0, k: 0 }, e: toProperty(drawn, 100), o: { a: 0, k: 0 }, m: 1 }];
  return {
    ty: art || morph ? 4 : 3,
    nm: layer.name,
    ind: layers.indexOf(layer) + 1,
    ...(parent && { parent: layers.indexOf(parent) + 1 }),
    ip: layer.from ?? 0,
    op: layer.to ?? frames,
    st: 0,
    ks: {
      p: toProperty(layer.at ?? [0, 0]),
      a: toProperty(layer.origin ?? [0, 0]),
      s: toProperty(both(layer.scale ?? 1), 100),
      r: toProperty(layer.rotate ?? 0),
      o: toProperty(layer.opacity ?? 1, 100),
    },
    ...(clip && {
      hasMask: true,
      masksProperties: toPath(clip).map(({ ks }) => ({ mode: 'a', pt: ks, o: { a: 0, k: 100 } })),
    }),
    ...(art && { shapes: toShapes(art, trim) }),
    ...(morph && { shapes: toMorph(morph.colour, morph.outlines) }),
  };
}

/** A document in the Lottie format, at 60 frames a second. */
export const toDocument = (animation: Animation) => ({
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: animation.frames,
  w: animation.width,
  h: animation.height,
  ...(animation.still && { still: animation.still }),
  assets: [],
  layers: animation.layers.map(layer => toLayer(layer, animation)).reverse(),
});
