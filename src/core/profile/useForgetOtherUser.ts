import { useCallback } from 'react';

import { useCacheClear } from '@/core/cache';
import { forgottenUserSettings, removeAllItems, useSettings } from '@/core/settings';
import { FORGET_USER, store } from '@/core/store';
import { localNotifications } from '@/services/localNotifications';

/**
 * Call it at every sign-in, before anything is stored for the new user. If the device still has the data of another
 * user, for example after an expired session, it deletes them, with their notifications, and returns true.
 */
export function useForgetOtherUser() {
  const clearCache = useCacheClear();
  const { saveSettings } = useSettings();
  return useCallback(
    async (userId: string) => {
      const before = store.getState().profile.userId;
      if (!before || !userId || before === userId) return false;
      localNotifications.cancelAll();
      localNotifications.removeShown();
      store.dispatch({ type: FORGET_USER });
      removeAllItems();
      await saveSettings(forgottenUserSettings);
      clearCache({ revalidate: true });
      return true;
    },
    [clearCache, saveSettings],
  );
}
