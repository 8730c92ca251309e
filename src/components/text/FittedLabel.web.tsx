import type { LayoutChangeEvent } from 'react-native';

import { Label, type LabelProps } from './Label';

/** Browsers can't shrink a text by themselves. It may take a second line here, where that is enough. */
export const FittedLabel = (props: LabelProps) => (
  <Label numberOfLines={2} {...props} onLayout={shrinkToFit} />
);

/** A text smaller than that is hard to read. */
const SMALLEST = 0.7;
const STEP = 0.05;

const fullSizes = new WeakMap<HTMLElement, number>();

function shrinkToFit({ nativeEvent }: LayoutChangeEvent) {
  const { target: text } = nativeEvent as unknown as { target: HTMLElement };
  const fullSize = fullSizes.get(text) ?? parseFloat(getComputedStyle(text).fontSize);
  fullSizes.set(text, fullSize);
  for (let share = 1; share > SMALLEST; share -= STEP) {
    text.style.fontSize = `${fullSize * share}px`;
    if (text.scrollHeight <= text.clientHeight + 1 && !hasBrokenWord(text)) return;
  }
}

/** Whether a word runs on in the next line, for which it has no hyphen. */
function hasBrokenWord(element: HTMLElement) {
  const range = document.createRange();
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    for (const { 0: word, index } of (text.textContent ?? '').matchAll(/[^\s-]+/g)) {
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      const [first, ...others] = range.getClientRects();
      if (others.some(({ top }) => top !== first?.top)) return true;
    }
  }
  return false;
}
