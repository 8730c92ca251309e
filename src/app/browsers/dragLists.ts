/** A press that moves further than this, in pixels, is a drag. */
const PRESS_RANGE = 10;
/** How long a list keeps its speed when it is let go, in milliseconds. */
const COASTS_FOR = 200;

const scrollsSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);

function follow(list: HTMLElement, pressed: PointerEvent) {
  let { clientX: x, timeStamp: time } = pressed;
  let speed = 0;
  let isDragged = false;
  const ended = new AbortController();
  const { signal } = ended;

  const move = (event: PointerEvent) => {
    const distance = x - event.clientX;
    if (!isDragged) {
      if (Math.abs(distance) < PRESS_RANGE) return;
      isDragged = true;
      // So the card below the mouse isn't pressed in the end.
      list.setPointerCapture(event.pointerId);
      // Otherwise the list would only jump from card to card.
      list.style.scrollSnapType = 'none';
    }
    list.scrollLeft += distance;
    speed = distance / Math.max(event.timeStamp - time, 1);
    x = event.clientX;
    time = event.timeStamp;
  };
  const end = () => {
    ended.abort();
    if (!isDragged) return;
    list.style.scrollSnapType = '';
    list.scrollBy({ left: speed * COASTS_FOR, behavior: 'smooth' });
  };
  document.addEventListener('pointermove', move, { signal });
  document.addEventListener('pointerup', end, { signal });
  document.addEventListener('pointercancel', end, { signal });
  document.addEventListener('selectstart', event => event.preventDefault(), { signal });
}

/**
 * The mouse drags lists that scroll sideways, as a finger does. Most mice have no wheel for them, and the lists have no
 * scroll bar.
 */
export const dragLists = () =>
  document.addEventListener('pointerdown', event => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    let element = event.target as HTMLElement | null;
    while (element && !scrollsSideways(element)) element = element.parentElement;
    if (element) follow(element, event);
  });
