import { useCallback, useState } from 'react';

import { useOnBackground } from '@/core/hooks';
import { useGetSettings } from '@/core/settings';

/** Locks the app whenever it leaves the foreground, and at its start, if the user wants that. */
export function useScreenLock() {
  const getSettings = useGetSettings();
  const [isScreenLocked, setLocked] = useState(() => getSettings().hasScreenLockEnabled);
  useOnBackground(() => {
    if (getSettings().hasScreenLockEnabled) setLocked(true);
  });
  const unlockApp = useCallback(() => setLocked(false), []);
  return { isScreenLocked, unlockApp };
}
