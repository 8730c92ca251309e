import { box } from '../forms';
import { fill, group, line } from '../node';
import type { Node, Placing } from '../node';
import { deepLilac, ink, lilac } from '../palette';

/** A sofa for one and a half, 244 wide; `sitting` lies between its back and its seat. */
export const sofa = (sitting: Node[], placing: Placing = {}) =>
  group(
    [
      line('M-92 140V158M92 140V158', ink, 13),
      fill(box(-106, -70, 212, 190, 52), '#AEA9F7'),
      ...sitting,
      fill(box(-92, 68, 184, 66, 20), lilac),
      fill(box(-122, 24, 48, 112, 24) + box(74, 24, 48, 112, 24), deepLilac),
    ],
    placing,
  );
