import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * A function for effects and subscriptions that always runs with the values of the last render, without being
 * one of their inputs. React's own does the same, but in 19.2 not inside `memo`: there it keeps the values of
 * the first render.
 */
export function useEffectEvent<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useRef(fn);
  // Before any other effect runs.
  useInsertionEffect(() => {
    latest.current = fn;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
