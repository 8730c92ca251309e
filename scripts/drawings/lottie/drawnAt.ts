import { group } from '../art/node';
import type { Node } from '../art/node';
import type { Layer } from './animation';
import { valueAt } from './track';

/** The layer's place at that moment, with whatever carries it. */
function placed(layer: Layer, frame: number, children: Node[]): Node {
  const [x, y] = layer.origin ?? [0, 0];
  const own = group([group(children, { at: [-x, -y] })], {
    at: valueAt(layer.at ?? [0, 0], frame),
    rotate: valueAt(layer.rotate ?? 0, frame),
    scale: valueAt(layer.scale ?? 1, frame),
  });
  return layer.parent ? placed(layer.parent, frame, [own]) : own;
}

/** One frame of what would move: for films. Lines that draw themselves and changing outlines are left out. */
export const drawnAt = (layers: Layer[], frame: number): Node[] =>
  layers
    .filter(({ from = 0, to = Infinity }) => frame >= from && frame < to)
    .flatMap(layer => {
      const opacity = valueAt(layer.opacity ?? 1, frame);
      if (!layer.art || !opacity) return [];
      const { clip, art } = layer;
      return group([placed(layer, frame, clip ? [group(art, { clip })] : art)], { opacity });
    });
