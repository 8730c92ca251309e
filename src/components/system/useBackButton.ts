import { useEffect } from 'react';

import { onBackButton } from '@/core/hooks/backButton';
import { useEffectEvent } from '@/lib/hooks';

import { useScreenFocused } from './useScreenFocused';

/** While `isActive`, the back button of the phone or browser calls `goBack` instead of leaving the screen. */
export function useBackButton(isActive = false, goBack?: () => void) {
  const isFocused = useScreenFocused();
  const back = useEffectEvent(() => goBack?.());
  useEffect(() => (isActive && isFocused ? onBackButton(back) : undefined), [isActive, isFocused]);
}
