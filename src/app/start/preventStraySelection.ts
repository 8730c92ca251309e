/** Browsers select the nearest text on a double click, also if the click was on a button or beside the text. */
export const preventStraySelection = () =>
  document.addEventListener('mousedown', event => {
    const isOnText = event.target instanceof Element && event.target.closest('[dir=auto]');
    if (event.detail > 1 && !isOnText) event.preventDefault();
  });
