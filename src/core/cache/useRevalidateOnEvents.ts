import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { useOnDayChange } from '@/core/hooks';

export const DefaultOptions = {
  /** When the screen regains focus. */
  revalidateOnFocus: true,
  revalidateOnReconnect: true,
  revalidateOnDayChange: true,
  /** Milliseconds that must have passed since the screen's previous focus. */
  focusThrottleInterval: 10_000,
};

export type RevalidationOptions = Partial<typeof DefaultOptions>;

/** Fetches again when the screen comes back to the front and when a new day begins. */
export function useRevalidateOnEvents(
  revalidate: () => unknown,
  options: RevalidationOptions = DefaultOptions,
) {
  const { revalidateOnFocus, revalidateOnDayChange, focusThrottleInterval } = {
    ...DefaultOptions,
    ...options,
  };
  // Providers stand outside of any screen; for them there is no focus.
  const screen = useContext(NavigationContext);
  const focusedAt = useRef(0);

  useEffect(() => {
    if (!screen) return undefined;
    const onFocus = () => {
      const now = Date.now();
      const isDue = focusedAt.current > 0 && now - focusedAt.current >= focusThrottleInterval;
      focusedAt.current = now;
      if (revalidateOnFocus && isDue) revalidate();
    };
    if (screen.isFocused()) onFocus();
    return screen.addListener('focus', onFocus);
  }, [screen, revalidate, revalidateOnFocus, focusThrottleInterval]);

  useOnDayChange(() => {
    if (revalidateOnDayChange) revalidate();
  });
}
