import { createContext, useContext } from 'react';

import type { FollowUps } from './followUps';
import type { useHandleModalManagerEvent } from './useHandleModalManagerEvent';

type PostActivity = Omit<FollowUps, 'finders'> & ReturnType<typeof useHandleModalManagerEvent>;

export const PostActivityContext = createContext<PostActivity | undefined>(undefined);

export function usePostActivity() {
  const context = useContext(PostActivityContext);
  if (!context) throw new Error('Activities can only be completed within a PostActivityProvider');
  return context;
}
