import { memo, useLayoutEffect, useState, type ReactNode } from 'react';

import { AppLoading } from './AppLoading';
import { beginCore, endCore, isCoreReady } from './core';

/** Holds the app back until its foundations stand; none of them can hold it for long. */
export const CoreInitializer = memo(function CoreInitializer({
  children,
}: {
  children: ReactNode;
}) {
  const [isReady, setReady] = useState(isCoreReady);
  // Before the first frame: where nothing has to be waited for, that frame is the app itself.
  useLayoutEffect(() => {
    void beginCore().then(() => setReady(true));
    return endCore;
  }, []);
  return isReady ? children : <AppLoading />;
});
