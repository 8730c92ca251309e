import { useMemo, type ReactNode } from 'react';

import type { FollowUps } from './followUps';
import { PostActivityContext } from './PostActivityContext';
import { useHandleModalManagerEvent } from './useHandleModalManagerEvent';

/** Follows completed activities up, also when the screen they were completed on has closed. */
export function PostActivityProvider({
  finders,
  modals,
  banners,
  children,
}: FollowUps & { children: ReactNode }) {
  const { handle, onMeterIncreased } = useHandleModalManagerEvent(finders);
  const context = useMemo(
    () => ({ modals, banners, handle, onMeterIncreased }),
    [modals, banners, handle, onMeterIncreased],
  );
  return <PostActivityContext.Provider value={context}>{children}</PostActivityContext.Provider>;
}
