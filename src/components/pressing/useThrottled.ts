import { useMemo, useState } from 'react';

import { asThrottled, throttled } from './throttle';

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
