/** A press that moves further than this, in pixels, is a drag. */
const PRESS_RANGE = 10;

const scrollsSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);

function follow(list: HTMLElement, { clientX, pointerId }: PointerEvent) {
  let last = clientX;
  const ended = new AbortController();
  const { signal } = ended;

  const move = ({ clientX: x, buttons }: PointerEvent) => {
    // If a menu of the system opens, browsers don't tell that the button was released.
    if (!buttons) return ended.abort();
    if (!list.hasPointerCapture(pointerId)) {
      if (Math.abs(last - x) < PRESS_RANGE) return;
      // So the card below the mouse isn't pressed in the end.
      list.setPointerCapture(pointerId);
      // Otherwise the list would only jump from card to card.
      list.style.scrollSnapType = 'none';
    }
    list.scrollLeft += last - x;
    last = x;
  };
  document.addEventListener('pointermove', move, { signal });
  document.addEventListener('pointerup', () => ended.abort(), { signal });
  document.addEventListener('selectstart', event => event.preventDefault(), { signal });
}

/** The mouse drags lists that scroll sideways. Most mice have no wheel for them, and the lists have no scroll bar. */
export const dragLists = () =>
  document.addEventListener('pointerdown', event => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    let element = event.target as HTMLElement | null;
    while (element && !scrollsSideways(element)) element = element.parentElement;
    if (element) follow(element, event);
  });
