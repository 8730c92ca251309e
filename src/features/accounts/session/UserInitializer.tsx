import { memo, type ReactNode } from 'react';

import { useOnce } from '@/core/hooks';
import { useProfile } from '@/core/profile';
import { store } from '@/core/store';

import { refreshUserState } from './refreshSession';

/**
 * Renews the session when somebody who is signed in starts the app. Where the stored profile is lost, it
 * comes back.
 */
export const UserInitializer = memo(function UserInitializer({
  children,
}: {
  children: ReactNode;
}) {
  const { setProfile } = useProfile();
  useOnce(() => {
    // Without an identity there is nothing to renew; the session's own monitor speaks up then.
    refreshUserState()
      .then(({ profile }) => {
        if (profile && !store.getState().profile.userId) setProfile(profile);
      })
      .catch(() => undefined);
  });
  return children;
});
