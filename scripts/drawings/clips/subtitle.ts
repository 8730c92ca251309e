import { fill } from '../art/node';
import type { Node } from '../art/node';
import { white } from '../art/palette';
import { fontOf } from '../logos/letters';

const font = fontOf('nunito');
const SIZE = 34;
const LINE = 46;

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

/** A sentence in the middle of the frame, in as many lines as it needs; `top` is where the first one stands. */
export const subtitle = (text: string, centre: number, top: number, width: number): Node[] =>
  wrap(text, width).map((line, index) => {
    const path = font.getPath(line, centre - widthOf(line) / 2, top + index * LINE, SIZE);
    return fill(path.toPathData(1), white);
  });
