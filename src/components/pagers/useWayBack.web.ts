import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/lib/hooks';

import { pageEntries } from './pageEntries.web';

/** The browser's way back goes one page back while there are pages to go back to: `depth` tells how many. */
export function useWayBack(depth: number, goBack?: () => void) {
  const hasEntries = useRef(false);
  const latest = useRef(depth);
  const back = useEffectEvent(() => {
    goBack?.();
    // A page that is busy stays, and so must the way back from it.
    setTimeout(() => pageEntries.keep(latest.current), 100);
  });
  useEffect(() => {
    latest.current = depth;
    if (depth > 0 || hasEntries.current) pageEntries.keep(depth, back);
    hasEntries.current = depth > 0;
  }, [depth]);
  useEffect(
    () => () => {
      latest.current = 0;
      if (hasEntries.current) pageEntries.leave();
    },
    [],
  );
}
