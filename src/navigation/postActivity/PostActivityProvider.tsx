import { createContext, type ReactNode, useContext, useMemo } from 'react';

import type { FollowUps } from './followUps';
import { useHandleModalManagerEvent } from './useHandleModalManagerEvent';

type PostActivity = Omit<FollowUps, 'finders'> & ReturnType<typeof useHandleModalManagerEvent>;

const PostActivityContext = createContext<PostActivity | undefined>(undefined);

export function usePostActivity() {
  const context = useContext(PostActivityContext);
  if (!context) throw new Error('Activities can only be completed within a PostActivityProvider');
  return context;
}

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
