import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { PlayerProps } from './playerProps';

/** Phones have the player in the app. */
export const preparePlayer = () => Promise.resolve(true);

export function Player({ onReady, onEnd, ref, ...rest }: PlayerProps) {
  const view = useRef<LottieView>(null);

  useImperativeHandle(
    ref,
    () => ({
      reset: () => view.current?.reset(),
      play: (startFrame, endFrame) => view.current?.play(startFrame, endFrame),
    }),
    [],
  );

  return (
    <LottieView
      ref={view}
      {...rest}
      onAnimationLoaded={onReady}
      // A reset also reports an end, but as a cancelled one.
      onAnimationFinish={isCancelled => !isCancelled && onEnd?.()}
      // Screens wait for the end, so an animation that can't load has to report one too.
      onAnimationFailure={onEnd}
      style={StyleSheet.absoluteFill}
    />
  );
}
