import type { Node } from '../art/node';

export interface Picture {
  width: number;
  height: number;
  art: Node[];
}
