import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { useEffectEvent } from '@/lib/hooks';

import { useScreenFocused } from '../system/useScreenFocused';

/** The phone's back button goes to the previous page. `depth` is the number of pages one can go back. */
export function useBackButton(depth: number, goBack?: () => void) {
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
