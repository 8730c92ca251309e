import { memo, useLayoutEffect, useState, type ReactNode } from 'react';

import { useCurrentLanguageTag } from '@/core/profile';
import { useEffectEvent } from '@/lib/hooks';

import { AppLoading } from './AppLoading';
import { startCore } from './startCore';

/** Holds the app back until its foundations stand; none of them can hold it for long. */
export const CoreInitializer = memo(function CoreInitializer({
  children,
}: {
  children: ReactNode;
}) {
  const languageTag = useCurrentLanguageTag();
  const [isReady, setReady] = useState(false);
  const start = useEffectEvent(() => startCore(languageTag).then(() => setReady(true)));
  // Before the first frame: where nothing has to be waited for, that frame is the app itself.
  useLayoutEffect(() => void start(), []);
  return isReady ? children : <AppLoading />;
});
