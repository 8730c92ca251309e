const started = new WeakSet<EventTarget>();

/**
 * Browsers place the cursor before the text that a large field starts with, phones after it. The cursor is moved when
 * the field first gets the focus. A press on the text then still moves it to where the press was.
 */
export const continueTexts = () =>
  document.addEventListener('focusin', ({ target }) => {
    if (!(target instanceof HTMLTextAreaElement) || started.has(target)) return;
    started.add(target);
    target.setSelectionRange(target.value.length, target.value.length);
  });
