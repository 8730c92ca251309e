import { useEffect, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useEffectEvent } from '@/lib/hooks';

interface Options {
  visible: boolean;
  /** In milliseconds. */
  enter: number;
  leave: number;
  onHidden?: () => void;
}

/** Keeps a dialog mounted until it has left, and gives how far it is shown: from 0 to 1. */
export function useShown({ visible, enter, leave, onHidden }: Options) {
  const [mounted, setMounted] = useState(visible);
  if (visible && !mounted) setMounted(true);

  const shown = useSharedValue(0);
  useEffect(() => {
    const target = visible ? 1 : 0;
    shown.set(
      withTiming(target, { duration: visible ? enter : leave }, finished => {
        if (finished && target === 0) scheduleOnRN(setMounted, false);
      }),
    );
  }, [visible, enter, leave, shown]);

  const wasMounted = useRef(false);
  const hidden = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    if (wasMounted.current && !mounted) hidden();
    wasMounted.current = mounted;
  }, [mounted]);

  return { mounted, shown };
}
