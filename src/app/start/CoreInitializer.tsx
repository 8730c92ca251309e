import { memo, useState, type ReactNode } from 'react';

import { useOnce } from '@/core/hooks';
import { useCurrentLanguageTag } from '@/core/profile';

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
  useOnce(() => {
    startCore(languageTag).then(() => setReady(true));
  });
  return isReady ? children : <AppLoading />;
});
