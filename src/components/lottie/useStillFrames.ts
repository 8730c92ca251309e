import { useEffect, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

import { useEffectEvent } from '@/lib/hooks';

import type { LottieDocument } from './playerProps';

interface Playback {
  source: LottieDocument;
  autoPlay: boolean;
  loop: boolean;
  onEnd?: () => void;
}

/**
 * Where the system asks for less motion, an animation stands still: the moment that says it all for
 * as long as it would play, and then its end. Answers that position, or nothing when it may move.
 */
export function useStillFrames({ source, autoPlay, loop, onEnd }: Playback) {
  const isStill = useReducedMotion() && autoPlay;
  const [hasEnded, setEnded] = useState(false);
  const length = ((source.op - source.ip) / source.fr) * 1000;

  const end = useEffectEvent(() => {
    setEnded(true);
    onEnd?.();
  });
  useEffect(() => {
    if (!isStill || loop) return;
    const timer = setTimeout(() => end(), length);
    return () => clearTimeout(timer);
  }, [isStill, loop, length]);

  if (!isStill) return undefined;
  return hasEnded ? 1 : (source.still ?? 1);
}
