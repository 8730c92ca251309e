import type { LayoutChangeEvent } from 'react-native';

import { Label, type LabelProps } from './Label';

/** Browsers can't shrink a text by themselves. It may take a second line here, where that is enough. */
export const FittedLabel = (props: LabelProps) => (
  <Label numberOfLines={2} {...props} onLayout={shrinkToFit} />
);

/** Shares of the full size. A smaller text is hard to read. */
const SIZES = [1, 0.95, 0.9, 0.85, 0.8, 0.75, 0.7, 0.65];

const fullSizes = new WeakMap<HTMLElement, { font: number; line: number }>();

function shrinkToFit({ nativeEvent }: LayoutChangeEvent) {
  const { target: text } = nativeEvent as unknown as { target: HTMLElement };
  const { fontSize, lineHeight } = getComputedStyle(text);
  const full = fullSizes.get(text) ?? { font: parseFloat(fontSize), line: parseFloat(lineHeight) };
  fullSizes.set(text, full);

  const isGoodAt = (size: number, isGood: (element: HTMLElement) => boolean) => {
    text.style.fontSize = `${full.font * size}px`;
    text.style.lineHeight = `${full.line * size}px`;
    return isGood(text);
  };
  const isReadable = (element: HTMLElement) => isWhole(element) && hasWholeWords(element);
  // A text that is too long in any size is cut off, in the largest that breaks no word.
  for (const isGood of [isReadable, hasWholeWords, () => true]) {
    if (SIZES.some(size => isGoodAt(size, isGood))) return;
  }
}

const isWhole = (element: HTMLElement) => element.scrollHeight <= element.clientHeight + 1;

/** Whether no word runs on in the next line without a hyphen; soft ones show where it may. */
function hasWholeWords(element: HTMLElement) {
  const range = document.createRange();
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    for (const { 0: word, index } of (text.textContent ?? '').matchAll(/[^\s\-\u00AD]+/g)) {
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      const [first, ...others] = range.getClientRects();
      if (others.some(({ top }) => top !== first?.top)) return false;
    }
  }
  return true;
}
