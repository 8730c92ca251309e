import { useCallback, useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const entry = { duration: 300, easing: Easing.in(Easing.ease) };
const exit = { duration: 300, easing: Easing.out(Easing.ease) };

/** Plays the entry once, rising by the given way, and the exit when asked. */
export function useTooltipMotion(isAnimated: boolean, rise: number) {
  const progress = useSharedValue(0);
  const [hasEntered, setEntered] = useState(false);
  useEffect(() => {
    progress.set(
      withTiming(1, entry, finished => {
        if (finished) scheduleOnRN(setEntered, true);
      }),
    );
  }, [progress]);

  const style = useAnimatedStyle(() => {
    const shown = isAnimated ? progress.get() : 1;
    return { opacity: shown, transform: [{ translateY: rise * (1 - shown) }] };
  });

  const leave = useCallback(
    (onGone: () => void) => {
      progress.set(
        withTiming(0, exit, finished => {
          if (finished) scheduleOnRN(onGone);
        }),
      );
    },
    [progress],
  );
  return { style, hasEntered, leave };
}
