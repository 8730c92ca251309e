import { useMemo, useState } from 'react';

/** Runs the first and the last call within a time window. A new callback starts a new window. */
export const useThrottled = <Args extends unknown[]>(callback: (...args: Args) => void, ms = 600) =>
  useMemo(() => throttled(callback, ms), [callback, ms]);

/** Always calls the callback of the first render, and only for the first call within a time window. */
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

/**
 * Returns a function that is true on the first call and false on others within the time window. A timer ends the
 * window: while a slow phone still renders, the second tap of a double tap waits in the queue before that timer,
 * but a clock would call it late.
 */
export function firstOfWindow(ms: number) {
  let isOpen = true;
  return () => {
    if (!isOpen) return false;
    isOpen = false;
    setTimeout(() => {
      isOpen = true;
    }, ms);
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
 * Counts a double tap as one press. The time window survives a rerender with a new handler,
 * which the first press often causes.
 */
export function useSinglePress<Args extends unknown[]>(onPress: (...args: Args) => void) {
  const [isFirst] = useState(() => firstOfWindow(250));
  return (...args: Args) => {
    if (isFirst()) onPress(...args);
  };
}
