import { box } from '../forms';
import { fill, group } from '../node';
import type { Node, Placing } from '../node';
import { ink, white } from '../palette';

/** A phone 120 wide and 220 high about (0, 0); `screen` is drawn inside its glass. */
export const phone = (screen: Node[], placing: Placing = {}, glass = white) =>
  group(
    [
      fill(box(-60, -110, 120, 220, 22), ink),
      fill(box(-51, -101, 102, 202, 14), glass),
      group(screen, { clip: box(-51, -101, 102, 202, 14) }),
      fill(box(-16, -96, 32, 9, 4.5), ink),
    ],
    placing,
  );
