import { useEffect, useReducer } from 'react';

import { useEffectEvent } from '@/lib/hooks';

const secondsUntil = (instant: number) => Math.max(0, Math.ceil((instant - Date.now()) / 1000));

/**
 * Whole seconds until an instant, counted down to 0. They are worked out from the clock, as timers
 * stand still while the app is in the background.
 */
export function useSecondsUntil(instant: number, onReached?: () => void): number {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const reach = useEffectEvent(() => onReached?.());

  useEffect(() => {
    const timer = setInterval(() => {
      redraw();
      if (secondsUntil(instant) > 0) return;
      clearInterval(timer);
      reach();
    }, 1000);
    return () => clearInterval(timer);
  }, [instant]);
  return secondsUntil(instant);
}
