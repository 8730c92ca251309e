import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

import { useOnDayChange } from '@/core/hooks';
import { useEffectEvent } from '@/lib/hooks';

export const DefaultOptions = {
  /** When the screen regains focus. */
  revalidateOnFocus: true,
  revalidateOnReconnect: true,
  revalidateOnDayChange: true,
  /** Milliseconds that must have passed since the screen's previous focus. */
  focusThrottleInterval: 10_000,
};

export type RevalidationOptions = Partial<typeof DefaultOptions>;

const answered = new Set<string>();

/** All who show the same answer hear of an event in one go, and one request serves them. */
function oncePerEvent(key: string, revalidate: () => unknown) {
  if (answered.has(key)) return;
  answered.add(key);
  queueMicrotask(() => answered.delete(key));
  revalidate();
}

/**
 * Fetches again when the screen comes back to the front and when a new day begins. Several that name
 * the same `key` do so together.
 */
export function useRevalidateOnEvents(
  revalidate: () => unknown,
  options: RevalidationOptions = DefaultOptions,
  key?: string,
) {
  const { revalidateOnFocus, revalidateOnDayChange, focusThrottleInterval } = {
    ...DefaultOptions,
    ...options,
  };
  // Providers stand outside of any screen; for them there is no focus.
  const screen = useContext(NavigationContext);
  const focusedAt = useRef(0);
  const refetch = () => (key ? oncePerEvent(key, revalidate) : revalidate());
  const onReturn = useEffectEvent(refetch);

  useEffect(() => {
    if (!screen) return undefined;
    const onFocus = () => {
      const now = Date.now();
      const isDue = focusedAt.current > 0 && now - focusedAt.current >= focusThrottleInterval;
      focusedAt.current = now;
      if (revalidateOnFocus && isDue) onReturn();
    };
    if (screen.isFocused()) onFocus();
    return screen.addListener('focus', onFocus);
  }, [screen, revalidate, revalidateOnFocus, focusThrottleInterval]);

  useOnDayChange(() => {
    if (revalidateOnDayChange) refetch();
  });
}
