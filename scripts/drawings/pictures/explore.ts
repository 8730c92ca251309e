import type { Node } from '../art/node';
import { group } from '../art/node';
import { coral, deepLilac, green, lilac, mint, salmon, teal, white, yellow } from '../art/palette';
import { topics } from './motifs';
import type { Picture } from './picture';

/**
 * Each motif is shown on half a heart in the colour of its area, so its parts of the same colour get another
 * one here.
 */
const otherColours: Record<string, Record<string, string>> = {
  communication: { [lilac]: white, [white]: lilac },
  conflict: { [coral]: lilac, [lilac]: white },
  'emotional-connection': { [coral]: lilac },
  'home-and-work': { [teal]: deepLilac },
  'family-friends': { [mint]: green, [salmon]: coral },
  'fun-and-excitement': { [yellow]: mint },
};

const recoloured = (node: Node, colours: Record<string, string>): Node => {
  if ('children' in node)
    return { ...node, children: node.children.map(child => recoloured(child, colours)) };
  const other = (colour?: string) => colour && (colours[colour] ?? colour);
  return {
    ...node,
    ...(node.fill && { fill: other(node.fill) }),
    ...(node.stroke && { stroke: other(node.stroke) }),
  };
};

/** Cut out, for the ways into the areas, and small above what lies in one. */
export const explorePictures = Object.fromEntries(
  Object.entries(topics).map(([id, motif]): [string, Picture] => [
    `explore/${id}`,
    {
      width: 226,
      height: 276,
      art: [
        group(
          motif.map(node => recoloured(node, otherColours[id] ?? {})),
          { at: [113, 146], scale: 0.94 },
        ),
      ],
    },
  ]),
);
