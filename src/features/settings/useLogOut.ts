import { useState } from 'react';

import { showDialog } from '@/components/dialogs';
import { unregisterDevice } from '@/core/notifications';
import { useTranslation } from '@/core/texts';
import { useSignOut } from '@/features/accounts';

/** Asks for confirmation first. Signing out can't be cancelled, as it restarts the app. */
export function useLogOut() {
  const t = useTranslation();
  const signOut = useSignOut();
  const [isLoggingOut, setLoggingOut] = useState(false);

  const logOut = async () => {
    setLoggingOut(true);
    await unregisterDevice();
    await signOut();
  };
  const askToLogOut = () =>
    showDialog(t('settings.log_out_title'), t('settings.log_out_body'), [
      { text: t('settings.log_out_cta'), style: 'destructive', onPress: () => void logOut() },
      { text: t('settings.log_out_cancel'), style: 'cancel' },
    ]);
  return { isLoggingOut, askToLogOut };
}
