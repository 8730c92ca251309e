import { useCallback, useRef, useState, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { pageAt, pageAfterSwipe } from './carouselPlaces';

interface Options {
  count: number;
  loops: boolean;
  start: number;
  onSettled: (page: number) => void;
}

/** The position of a carousel, and a function that turns to another page. */
export function useCarouselPosition({ count, loops, start, onSettled }: Options) {
  const position = useSharedValue(start);
  const [page, setPage] = useState(start);
  // The page that it is moving to, so that quick steps add up.
  const target = useRef(start);

  const turnTo = useCallback(
    (wanted: number, animated = true) => {
      const place = loops ? wanted : Math.min(Math.max(wanted, 0), count - 1);
      const next = pageAt(place, count);
      target.current = place;
      setPage(next);
      position.set(
        withTiming(place, { duration: animated ? 300 : 0 }, finished => {
          if (finished) scheduleOnRN(onSettled, next);
        }),
      );
    },
    [count, loops, onSettled, position],
  );
  const turnBy = useCallback(
    (pages: number, animated = true) => turnTo(target.current + pages, animated),
    [turnTo],
  );

  return { position, page, turnTo, turnBy };
}

interface SwipeOptions {
  enabled: boolean;
  width: number;
  position: SharedValue<number>;
  turnTo: (page: number) => void;
  /** Called when a swipe begins and when it ends. */
  onHold: (isHeld: boolean) => void;
}

/** Pages that follow the finger, and turn when it lets go. */
export function useSwipe({ enabled, width, position, turnTo, onHold }: SwipeOptions) {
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
