/**
 * With the mouse, a drag moves what the app shows: a zoomed photo, or the part of one that is cut out. Browsers would
 * drag away a copy of the picture instead.
 */
export const preventPictureDrags = () =>
  document.addEventListener('dragstart', event => {
    if (event.target instanceof HTMLImageElement) event.preventDefault();
  });
