import { lazy, Suspense, type ComponentType } from 'react';

import type { LoadScreen } from './screens';

/** A screen whose code loads when it is first shown; until then its place stays empty. */
export function lazyScreen(load: LoadScreen): ComponentType {
  const Screen = lazy(async () => ({ default: await load() }));
  return function LazyScreen() {
    return (
      <Suspense>
        <Screen />
      </Suspense>
    );
  };
}
