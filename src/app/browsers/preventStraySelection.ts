let pressed: EventTarget | null = null;

/**
 * Browsers select the nearest text on a double click, also if it was meant for a button. Allow that only if both
 * clicks were on the same text.
 */
export const preventStraySelection = () =>
  document.addEventListener('mousedown', event => {
    const { target, detail } = event;
    const isOnText = target instanceof Element && target.closest('[dir=auto]');
    if (detail > 1 && !(isOnText && target === pressed)) event.preventDefault();
    pressed = target;
  });
