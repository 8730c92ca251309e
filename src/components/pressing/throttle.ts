import { useMemo, useState } from 'react';

/** Keeps the first and the last call of a window; a new callback begins a new window. */
export const useThrottled = <Args extends unknown[]>(callback: (...args: Args) => void, ms = 600) =>
  useMemo(() => throttled(callback, ms), [callback, ms]);

/** The callback of the first render, for the component's whole life; only first calls run. */
export function useThrottledRef<Args extends unknown[]>(
  callback: (...args: Args) => void,
  ms = 600,
) {
  const [wrapper] = useState(() => asThrottled(callback, ms));
  return wrapper;
}

type Callback<Args extends unknown[]> = (...args: Args) => void;

/** Runs the first call, and the latest of those that follow it once the window has passed. */
export function throttled<Args extends unknown[]>(callback: Callback<Args>, ms: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: Args | undefined;

  const open = () => {
    timer = setTimeout(() => {
      timer = undefined;
      if (!waiting) return;
      const args = waiting;
      waiting = undefined;
      open();
      callback(...args);
    }, ms);
  };

  return (...args: Args) => {
    if (timer) {
      waiting = args;
      return;
    }
    open();
    callback(...args);
  };
}

/** Answers yes to the first question and no to those that follow it within the window. */
export function firstOfWindow(ms: number) {
  let last = -Infinity;
  return () => {
    const now = performance.now();
    if (now - last < ms) return false;
    last = now;
    return true;
  };
}

/** Runs the first call and drops those that follow it within the window. */
export function asThrottled<Args extends unknown[]>(callback: Callback<Args>, ms = 600) {
  const isFirst = firstOfWindow(ms);
  return (...args: Args) => {
    if (isFirst()) callback(...args);
  };
}

/**
 * A double tap is one press. The window outlives a redraw with a new handler, which is what the
 * first press often brings about.
 */
export function useSinglePress<Args extends unknown[]>(onPress: (...args: Args) => void) {
  const [isFirst] = useState(() => firstOfWindow(250));
  return (...args: Args) => {
    if (isFirst()) onPress(...args);
  };
}
