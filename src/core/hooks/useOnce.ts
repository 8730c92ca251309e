import { useEffect, type EffectCallback } from 'react';

import { useEffectEvent } from '@/lib/hooks';

/** Runs after the first render; what `fn` returns, when the component goes away. */
export const useOnce = (fn: EffectCallback): void => {
  const run = useEffectEvent(fn);
  useEffect(() => run(), []);
};
