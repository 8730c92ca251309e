import { useEffect, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useEffectEvent } from '@/lib/hooks';

import { useHasArrived } from '../pressing/useHasArrived';
import { leaveTiming } from './swipe';

interface Options {
  visible: boolean;
  /** In milliseconds. */
  enter: number;
  leave: number;
  onHidden?: () => void;
  /**
   * The speed of the finger that closes the dialog, and the distance left.
   * The dialog continues at that speed.
   */
  speed?: SharedValue<number>;
  distance?: number;
}

/**
 * Keeps a dialog mounted until it has disappeared and the second tap of a double tap on it has passed. Returns
 * how far it is shown, from 0 to 1.
 */
export function useShown({ visible, enter, leave, onHidden, speed, distance = 0 }: Options) {
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);
  const hasLeft = useHasArrived(!visible);
  const mounted = isDrawn || !(visible || hasLeft);

  const shown = useSharedValue(0);
  const move = useEffectEvent(() => {
    const target = visible ? 1 : 0;
    const leaving = () => leaveTiming(distance, speed?.get() ?? 0, leave);
    shown.set(
      withTiming(target, visible ? { duration: enter } : leaving(), finished => {
        if (finished && target === 0) scheduleOnRN(setDrawn, false);
      }),
    );
  });
  useEffect(() => move(), [visible, enter, leave]);

  const wasMounted = useRef(false);
  const hidden = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    if (wasMounted.current && !mounted) hidden();
    wasMounted.current = mounted;
  }, [mounted]);

  return { mounted, shown };
}
