import type { RefObject } from 'react';
import type { View } from 'react-native';

export const isMotionReduced = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Lets the browser animate a view, so that its page needn't wait for the animation library. Returns an end. */
export function animateInBrowser(
  view: RefObject<View | null>,
  keyframes: PropertyIndexedKeyframes,
  options: KeyframeAnimationOptions,
) {
  const element = view.current as unknown as HTMLElement | null;
  const animation = isMotionReduced() ? undefined : element?.animate(keyframes, options);
  return () => animation?.cancel();
}
