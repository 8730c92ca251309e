import { readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parse } from 'opentype.js';
import svgpath from 'svgpath';

const typefaces = {
  fredoka: ['@fontsource/fredoka', 'fredoka-latin-600-normal.woff'],
  nunito: ['@fontsource/nunito', 'nunito-latin-800-normal.woff'],
} as const;

export function fontOf(typeface: keyof typeof typefaces) {
  const [family, file] = typefaces[typeface];
  const folder = dirname(require.resolve(`${family}/package.json`));
  const data = readFileSync(join(folder, 'files', file));
  return parse(data.buffer.slice(data.byteOffset, data.byteOffset + data.byteLength));
}

interface Frame {
  left: number;
  right: number;
  /** Where the letters stand. */
  baseline: number;
  /** Extra room between letters, in parts of the type size. */
  letterSpacing?: number;
}

/** The outlines of a text, letter by letter, as large as its frame is wide. */
export function singleLetters(text: string, typeface: keyof typeof typefaces, frame: Frame) {
  const font = fontOf(typeface);
  const options = { letterSpacing: frame.letterSpacing ?? 0 };
  const box = font.getPath(text, 0, 0, 100, options).getBoundingBox();
  const size = (100 * (frame.right - frame.left)) / (box.x2 - box.x1);
  return font
    .getPaths(text, frame.left - (box.x1 * size) / 100, frame.baseline, size, options)
    .map(path => path.toPathData(3));
}

const letters = (...text: Parameters<typeof singleLetters>) =>
  svgpath(singleLetters(...text).join(''))
    .rel()
    .round(2)
    .toString();

/** Writes the paths of the word marks, each in the size of its component. */
export function drawWordMarks() {
  const marks = {
    twained: letters('twained', 'fredoka', { left: 10, right: 104, baseline: 29.5 }),
    kindora: letters('kindora', 'nunito', { left: 17, right: 98, baseline: 25 }),
    kindoraLine: letters('COUNSELLING', 'nunito', {
      left: 17.5,
      right: 97.5,
      baseline: 37,
      letterSpacing: 0.3,
    }),
  };
  // On the first page, which needs no other.
  const title = letters('twained', 'fredoka', { left: 56, right: 213, baseline: 35.5 });
  writeFileSync('assets/wordmarks.json', `${JSON.stringify(marks, null, 1)}\n`);
  writeFileSync('assets/title.json', `${JSON.stringify({ title }, null, 1)}\n`);
}
