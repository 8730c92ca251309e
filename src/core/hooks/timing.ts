import { useCallback, useRef, useState, useEffect, useReducer } from 'react';

import { logError } from '@/core/logging';
import { useEffectEvent } from '@/lib/hooks';

/**
 * Runs one task at a time and returns the name of the running one. Calls that come meanwhile are ignored, so
 * that repeated presses don't send anything twice.
 */
export function useTask<Name extends string>() {
  const isBusy = useRef(false);
  const [running, setRunning] = useState<Name>();

  const run = useCallback(async (name: Name, task: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(name);
    try {
      await task();
    } catch (error) {
      logError(error, `Could not finish ${name}`);
    } finally {
      isBusy.current = false;
      setRunning(undefined);
    }
  }, []);

  return { running, run };
}

/** Calls `fn` once, `ms` after the last of several calls, with what that one was given. */
const debounce = <Args extends unknown[]>(fn: (...args: Args) => void, ms: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const call = (...args: Args) => {
    cancel();
    timer = setTimeout(() => fn(...args), ms);
  };
  return { call, cancel };
};

/** Keeps the first `fn` that it gets. A pending call is cancelled on unmount. */
export function useDebounced<Args extends unknown[]>(fn: (...args: Args) => void, ms = 400) {
  const [debounced] = useState(() => debounce(fn, ms));
  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
}

const secondsUntil = (instant: number) => Math.max(0, Math.ceil((instant - Date.now()) / 1000));

/**
 * Whole seconds until a time, counted down to 0. They are calculated from the clock, as timers stop
 * while the app is in the background. Pass `isRunning` false while nobody sees them.
 */
export function useSecondsUntil(instant: number, onReached?: () => void, isRunning = true): number {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const reach = useEffectEvent(() => onReached?.());

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => {
      redraw();
      if (secondsUntil(instant) > 0) return;
      clearInterval(timer);
      reach();
    }, 1000);
    return () => clearInterval(timer);
  }, [instant, isRunning]);
  return secondsUntil(instant);
}
