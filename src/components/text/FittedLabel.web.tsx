import type { LayoutChangeEvent } from 'react-native';

import { Label, type LabelProps } from './Label';

/** Browsers can't shrink a text to fit. Here it may also take up a second line. */
export const FittedLabel = (props: LabelProps) => (
  <Label numberOfLines={2} {...props} onLayout={shrinkToFit} />
);

/** Shares of the full size. A smaller text is hard to read. */
const SIZES = [1, 0.95, 0.9, 0.85, 0.8, 0.75, 0.7, 0.65];

const fullSizes = new WeakMap<HTMLElement, { font: number; line: number }>();

function shrinkToFit({ nativeEvent }: LayoutChangeEvent) {
  const { target: text } = nativeEvent as unknown as { target: HTMLElement };
  // Computed styles would contain the larger text that users have set in their browser, which is added again.
  const { fontSize, lineHeight } = text.style;
  const full = fullSizes.get(text) ?? { font: parseFloat(fontSize), line: parseFloat(lineHeight) };
  fullSizes.set(text, full);

  const isGoodAt = (size: number, isGood: (element: HTMLElement) => boolean) => {
    text.style.fontSize = `${full.font * size}px`;
    text.style.lineHeight = `${full.line * size}px`;
    return isGood(text);
  };
  const isReadable = (element: HTMLElement) => isWhole(element) && hasWholeWords(element);
  // If the text doesn't fit at any size, it is cut off, at the largest size that doesn't break a word. If every size breaks
  // one, the text keeps the smallest.
  for (const isGood of [isReadable, hasWholeWords]) {
    if (SIZES.some(size => isGoodAt(size, isGood))) return;
  }
}

/**
 * The places of all words. A word that is broken without a hyphen has several. Soft hyphens mark where a break is
 * allowed. For a word that begins a line, Safari adds an empty place at the end of the line before.
 */
function measureWords(element: HTMLElement) {
  const words: DOMRect[][] = [];
  const range = document.createRange();
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    for (const { 0: word, index } of (text.textContent ?? '').matchAll(/[^\s\-\u00AD]+/g)) {
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      words.push([...range.getClientRects()].filter(({ width }) => width > 0));
    }
  }
  return words;
}

function isWhole(element: HTMLElement) {
  // `scrollWidth` is rounded, but a text that is too wide by half a point is cut off already. Only words count, as the
  // space at the end of a line may lie outside.
  const { right } = element.getBoundingClientRect();
  const isInside = (word: DOMRect) => word.right < right + 0.01;
  // In many fonts, letters have room below that reaches out of the last line. Only a further line is cut off.
  const room = parseFloat(element.style.fontSize) / 2;
  return (
    element.scrollHeight < element.clientHeight + room &&
    measureWords(element).flat().every(isInside)
  );
}

const hasWholeWords = (element: HTMLElement) =>
  measureWords(element).every(([first, ...others]) =>
    others.every(({ top }) => top === first?.top),
  );
