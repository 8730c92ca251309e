import type { ReactNode } from 'react';

import { PostActivityProvider } from '@/navigation/postActivity';

import { useFollowUps } from './useFollowUps';

export const PostActivity = ({ children }: { children: ReactNode }) => (
  <PostActivityProvider {...useFollowUps()}>{children}</PostActivityProvider>
);
