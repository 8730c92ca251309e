import type { AnimationObject } from 'lottie-react-native';
import type { Ref } from 'react';

export interface LottieDocument extends AnimationObject {
  /** The position, from 0 to 1, that can stand for the whole where nothing may move; the end unless given. */
  still?: number;
}

export interface LottieHandle {
  /** Back to the first frame, stopped. */
  reset: () => void;
  /** From one frame to another, where it stays. */
  play: (startFrame: number, endFrame: number) => void;
}

export interface PlayerProps {
  source: LottieDocument;
  autoPlay: boolean;
  loop: boolean;
  /** Shown position, from 0 to 1, of an animation that doesn't play. */
  progress?: number;
  /** The player is there and shows its first frame. */
  onReady?: () => void;
  onEnd?: () => void;
  ref?: Ref<LottieHandle>;
}
