import type { Ref } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { touches } from '../layout/touches';
import { Player } from './Player';
import type { LottieDocument, LottieHandle } from './playerProps';
import { useStillFrames } from './useStillFrames';

export interface LottieProps {
  /** A document of `Animations`. */
  source: LottieDocument;
  /** Plays as soon as it is shown. */
  autoPlay?: boolean;
  loop?: boolean;
  /** Plays a single time, whatever `loop` says. */
  once?: boolean;
  /** With `autoPlay` off: the position shown, from 0 to 1. */
  progress?: number;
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
  onAnimationFinish,
  size,
  inline,
  style,
  ref,
}: LottieProps) {
  const playback = { source, autoPlay, loop: loop && !once, onEnd: onAnimationFinish };
  const stillPosition = useStillFrames(playback);

  return (
    <View
      aria-hidden
      style={[touches.none, { width: size, height: size }, parseInline(inline, style)]}
    >
      <Player
        ref={ref}
        {...playback}
        autoPlay={autoPlay && stillPosition === undefined}
        progress={stillPosition ?? progress}
      />
    </View>
  );
}
