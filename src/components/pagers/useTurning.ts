import { useCallback, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { pageAt } from './carouselPlaces';

interface Options {
  count: number;
  loops: boolean;
  start: number;
  onSettled: (page: number) => void;
}

/** The position of a carousel, and the way to another one. */
export function useTurning({ count, loops, start, onSettled }: Options) {
  const position = useSharedValue(start);
  const [page, setPage] = useState(start);
  // Where it is going, so that quick steps add up.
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
