import { memo, type ReactNode } from 'react';

import { useOnce } from '@/core/hooks';
import { logError } from '@/core/logging';
import { init } from '@/core/messaging';
import { useFeatures } from '@/core/toggles';

/** Starts the messaging services without waiting for them. */
export const ServicesInitializer = memo(function ServicesInitializer({
  children,
}: {
  children: ReactNode;
}) {
  const { hasBrazeSdk, hasBrazePushNotifications } = useFeatures();
  useOnce(() => {
    init({ hasBrazeSdk, hasBrazePushNotifications }).catch(error =>
      logError(error, 'Could not start the messaging services'),
    );
  });
  return children;
});
