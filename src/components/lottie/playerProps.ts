import type { AnimationObject } from 'lottie-react-native';
import type { Ref } from 'react';

export interface LottieDocument extends AnimationObject {
  /** The position, from 0 to 1, that represents the animation when motion is reduced; its end by default. */
  still?: number;
}

export interface LottieHandle {
  /** Stops and returns to the first frame. */
  reset: () => void;
  /** Plays from one frame to another and stays there. */
  play: (startFrame: number, endFrame: number) => void;
}

export interface PlayerProps {
  source: LottieDocument;
  autoPlay: boolean;
  loop: boolean;
  /** Shown position, from 0 to 1, of an animation that doesn't play. */
  progress?: number;
  /** Called when the player has loaded and shows the first frame. */
  onReady?: () => void;
  onEnd?: () => void;
  ref?: Ref<LottieHandle>;
}
