import svgpath from 'svgpath';

import type { Node } from '../art/node';

/** Shorter outlines, as fine as a drawing of this size can show; what a clip would cut off is inside already. */
export function roundedArt(node: Node): Node {
  if ('d' in node) return { ...node, d: svgpath(node.d).rel().round(1).toString() };
  const { clip: _clip, ...group } = node;
  return { ...group, children: node.children.map(roundedArt) };
}
