import { memo, type ReactNode } from 'react';

import { useOnce } from '@/core/hooks';

import { refreshUserState } from './refreshSession';

/** Renews the session when somebody who is signed in starts the app. */
export const UserInitializer = memo(function UserInitializer({
  children,
}: {
  children: ReactNode;
}) {
  useOnce(() => {
    // Without an identity there is nothing to renew; the session's own monitor speaks up then.
    refreshUserState().catch(() => undefined);
  });
  return children;
});
