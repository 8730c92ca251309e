import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { pageAfterSwipe } from './carouselPlaces';

interface Options {
  enabled: boolean;
  width: number;
  position: SharedValue<number>;
  turnTo: (page: number) => void;
  /** Told when the finger takes the pages and lets them go. */
  onHold: (isHeld: boolean) => void;
}

/** Pages that follow the finger, and turn when it lets go. */
export function useSwipe({ enabled, width, position, turnTo, onHold }: Options) {
  const start = useSharedValue(0);
  return useMemo(
    () =>
      Gesture.Pan()
        .enabled(enabled)
        .activeOffsetX([-10, 10])
        .failOffsetY([-10, 10])
        .onStart(() => {
          start.set(position.get());
          scheduleOnRN(onHold, true);
        })
        .onUpdate(event => position.set(start.get() - event.translationX / width))
        .onEnd(event => {
          const from = Math.round(start.get());
          scheduleOnRN(turnTo, pageAfterSwipe(from, position.get(), -event.velocityX / width));
        })
        .onFinalize(() => scheduleOnRN(onHold, false)),
    [enabled, width, position, turnTo, onHold, start],
  );
}
