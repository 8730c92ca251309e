import { findScroller } from './findScroller';

/** In a wide window the app is a column in the middle. The wheel scrolls it from beside it, too. */
export const scrollFromBeside = () =>
  document.addEventListener('wheel', ({ target, deltaY, ctrlKey }) => {
    // Ctrl and the wheel zoom.
    if (target !== document.documentElement || ctrlKey) return;
    const middle = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
    // The list of chat messages is upside down, and turns the wheel's direction itself.
    const turn = new WheelEvent('wheel', { deltaY, bubbles: true, cancelable: true });
    if (middle?.dispatchEvent(turn)) findScroller(middle, 'Y')?.scrollBy(0, deltaY);
  });
