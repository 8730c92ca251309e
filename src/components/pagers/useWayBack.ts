import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { useEffectEvent } from '@/lib/hooks';

import { useScreenFocused } from '../system/useScreenFocused';

/** The phone's way back goes one page back while there are pages to go back to: `depth` tells how many. */
export function useWayBack(depth: number, goBack?: () => void) {
  const isActive = useScreenFocused() && depth > 0;
  const back = useEffectEvent(() => goBack?.());
  useEffect(() => {
    if (!isActive) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      back();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
}
