import { group } from '../art/node';
import type { Node } from '../art/node';

export interface Picture {
  width: number;
  height: number;
  art: Node[];
}

/**
 * Pages enlarge their picture on tall screens, which cuts off its sides, and lay their button over its foot:
 * this draws it smaller, its foot `lift` above the edge.
 */
export const withRoom = (
  { width, height, art }: Picture,
  { size, lift }: { size: number; lift: number },
): Picture => ({
  width,
  height,
  art: [group(art, { at: [(width * (1 - size)) / 2, height * (1 - size) - lift], scale: size })],
});
