import { fill } from '../art/node';
import type { Node } from '../art/node';
import { white } from '../art/palette';
import { fontOf } from '../logos/letters';

const font = fontOf('nunito');
const SIZE = 45;
const LINE = 60;

const widthOf = (text: string) => font.getAdvanceWidth(text, SIZE);

function wrap(text: string, width: number): string[] {
  const lines = [''];
  for (const word of text.split(' ')) {
    const last = lines.length - 1;
    const longer = `${lines[last]} ${word}`.trim();
    if (widthOf(longer) > width) lines.push(word);
    else lines[last] = longer;
  }
  return lines;
}

/** A sentence in the middle of the frame, in as many lines as it needs, about `y`. */
export function subtitle(text: string, x: number, y: number, width: number): Node[] {
  const count = wrap(text, width).length;
  // As narrow as the same number of lines allows: no word is left alone in the last one.
  let narrow = width;
  while (wrap(text, narrow - 10).length === count) narrow -= 10;
  const lines = wrap(text, narrow);
  return lines.map((line, index) => {
    const baseline = y + (index - (lines.length - 1) / 2) * LINE + SIZE / 3;
    const path = font.getPath(line, x - widthOf(line) / 2, baseline, SIZE);
    return fill(path.toPathData(1), white);
  });
}
