const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowY);

/** In a wide window the app is a column in the middle. The wheel scrolls it from beside it, too. */
export const scrollFromBeside = () =>
  document.addEventListener('wheel', ({ target, deltaY, ctrlKey }) => {
    const page = document.documentElement;
    if (target !== page || ctrlKey) return;
    const { x, y, width, height } = page.getBoundingClientRect();
    let element = document.elementFromPoint(x + width / 2, y + height / 2);
    // The list of chat messages is upside down, and turns the wheel's direction itself.
    const turn = new WheelEvent('wheel', { deltaY, bubbles: true, cancelable: true });
    if (!element?.dispatchEvent(turn)) return;
    while (element && !scrolls(element)) element = element.parentElement;
    element?.scrollBy(0, deltaY);
  });
