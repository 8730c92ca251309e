import { findScroller } from './findScroller';

/** A press that moves further than this, in pixels, is a drag. */
const PRESS_RANGE = 10;

function follow(list: HTMLElement, { clientX }: PointerEvent) {
  let last = clientX;
  let isDragged = false;
  const ended = new AbortController();
  const { signal } = ended;

  const move = ({ clientX: x, buttons }: PointerEvent) => {
    // If a menu of the system opens, browsers don't tell that the button was released.
    if (!buttons) return ended.abort();
    isDragged ||= Math.abs(last - x) >= PRESS_RANGE;
    if (!isDragged) return;
    // Otherwise the list would only jump from card to card.
    list.style.scrollSnapType = 'none';
    list.scrollLeft += last - x;
    last = x;
  };
  const click = (event: MouseEvent) => {
    // The drag doesn't press the card below the mouse.
    if (isDragged) event.stopPropagation();
  };
  document.addEventListener('pointermove', move, { signal });
  document.addEventListener('click', click, { signal, capture: true });
  // The click comes right after this event.
  document.addEventListener('pointerup', () => setTimeout(() => ended.abort()), { signal });
  document.addEventListener('selectstart', event => event.preventDefault(), { signal });
}

/** The mouse drags lists that scroll sideways. Most mice have no wheel for them, and the lists have no scroll bar. */
export const dragLists = () =>
  document.addEventListener('pointerdown', event => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    const list = findScroller(event.target as Element, 'X');
    if (list) follow(list, event);
  });
