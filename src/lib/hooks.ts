import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Returns a function for effects and subscriptions that always uses the values of the last render and needn't
 * be listed as a dependency. React's own hook does the same, but in version 19.2 it has a bug inside `memo`,
 * where it keeps the values of the first render.
 */
export function useEffectEvent<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useRef(fn);
  // An insertion effect, as it has to run before all other effects.
  useInsertionEffect(() => {
    latest.current = fn;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
