import { useSyncExternalStore } from 'react';

/**
 * Position and size of the column in which the page shows the app. In a wide window it is as wide as a phone.
 */
const measure = () => {
  const page = document.documentElement;
  const { offsetWidth: width, offsetHeight: height } = page;
  // In Firefox the page's `offsetLeft` and `offsetTop` are always 0.
  const { x, y } = page.getBoundingClientRect();
  return { x, y, width, height };
};

// Cached, because reading it forces the browser to recalculate the layout.
let frame: ReturnType<typeof measure> | undefined;
// Not in `subscribe`, as the window can change its size while no component is subscribed.
window.addEventListener('resize', () => (frame = undefined));

function subscribe(onChange: () => void) {
  window.addEventListener('resize', onChange);
  return () => window.removeEventListener('resize', onChange);
}

export const useFrame = () => useSyncExternalStore(subscribe, () => (frame ??= measure()));
