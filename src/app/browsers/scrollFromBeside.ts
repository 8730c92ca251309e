const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowY);

/** In a wide window the app is a column in the middle. The wheel scrolls it from beside it, too. */
export const scrollFromBeside = () =>
  document.addEventListener('wheel', ({ target, deltaY, ctrlKey }) => {
    // Ctrl and the wheel zoom.
    if (target !== document.documentElement || ctrlKey) return;
    let element = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
    // The list of chat messages is upside down, and turns the wheel's direction itself.
    const turn = new WheelEvent('wheel', { deltaY, bubbles: true, cancelable: true });
    if (!element?.dispatchEvent(turn)) return;
    while (element && !scrolls(element)) element = element.parentElement;
    element?.scrollBy(0, deltaY);
  });
