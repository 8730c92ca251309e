import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { type InlineStyle, parseInline } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

import { touches } from '../layout/boxes';
import { useReducedMotion } from '../motion/useReducedMotion';
import { Player } from './Player';
import type { LottieDocument, LottieHandle } from './playerProps';

interface Playback {
  source: LottieDocument;
  autoPlay: boolean;
  loop: boolean;
  onEnd?: () => void;
}

/**
 * With reduced motion the animation doesn't play. It shows its most telling frame for as long as it would
 * have played, and then its last one. Returns that position, or undefined if the animation may play.
 */
function useStillFrames({ source, autoPlay, loop, onEnd }: Playback) {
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

interface LottieProps {
  /** A document of `Animations`. */
  source: LottieDocument;
  /** Plays as soon as it is shown. */
  autoPlay?: boolean;
  loop?: boolean;
  /** Plays only once, even with `loop`. */
  once?: boolean;
  /** With `autoPlay` off: the position shown, from 0 to 1. */
  progress?: number;
  /** Called when its first frame is there. */
  onReady?: () => void;
  /** Called when it has played to its end, never while it loops. */
  onAnimationFinish?: () => void;
  /** Side of a square. */
  size?: number;
  inline?: InlineStyle;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<LottieHandle>;
}

export function Lottie({
  source,
  autoPlay = true,
  loop = false,
  once = false,
  progress,
  onReady,
  onAnimationFinish,
  size,
  inline,
  style,
  ref,
}: LottieProps) {
  const isMotionReduced = useReducedMotion();
  const player = useRef<LottieHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      reset: () => player.current?.reset(),
      // With reduced motion only the last frame is shown.
      play: (startFrame, endFrame) =>
        player.current?.play(isMotionReduced ? endFrame : startFrame, endFrame),
    }),
    [isMotionReduced],
  );
  const playback = { source, autoPlay, loop: loop && !once, onEnd: onAnimationFinish };
  const stillPosition = useStillFrames(playback);

  return (
    <View
      aria-hidden
      style={[touches.none, { width: size, height: size }, parseInline(inline, style)]}
    >
      <Player
        ref={player}
        {...playback}
        autoPlay={autoPlay && stillPosition === undefined}
        progress={stillPosition ?? progress}
        onReady={onReady}
      />
    </View>
  );
}
