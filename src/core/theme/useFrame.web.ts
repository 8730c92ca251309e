import { useSyncExternalStore } from 'react';

/** Of the column in which the page holds the app, where the window is wider than a phone. */
const measure = () => {
  const page = document.documentElement;
  const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = page;
  return { x, y, width, height };
};

// Kept, because asking the page anew has it lay everything out.
let frame: ReturnType<typeof measure> | undefined;

function subscribe(onChange: () => void) {
  const update = () => {
    frame = measure();
    onChange();
  };
  window.addEventListener('resize', update);
  return () => window.removeEventListener('resize', update);
}

export const useFrame = () => useSyncExternalStore(subscribe, () => (frame ??= measure()));
