/** The closest element that scrolls in this direction, beginning with the given one. */
export function findScroller(start: Element | null, axis: 'X' | 'Y') {
  for (let element = start; element; element = element.parentElement) {
    const { scrollWidth, clientWidth, scrollHeight, clientHeight } = element;
    const isTooLong = axis === 'X' ? scrollWidth > clientWidth : scrollHeight > clientHeight;
    if (isTooLong && ['auto', 'scroll'].includes(getComputedStyle(element)[`overflow${axis}`]))
      return element as HTMLElement;
  }
  return undefined;
}
