import { useEffect, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useEffectEvent } from '@/lib/hooks';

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

/** Keeps a dialog mounted until it has disappeared. Returns how far it is shown, from 0 to 1. */
export function useShown({ visible, enter, leave, onHidden, speed, distance = 0 }: Options) {
  const [mounted, setMounted] = useState(visible);
  if (visible && !mounted) setMounted(true);

  const shown = useSharedValue(0);
  const move = useEffectEvent(() => {
    const target = visible ? 1 : 0;
    const leaving = () => leaveTiming(distance, speed?.get() ?? 0, leave);
    shown.set(
      withTiming(target, visible ? { duration: enter } : leaving(), finished => {
        if (finished && target === 0) scheduleOnRN(setMounted, false);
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
