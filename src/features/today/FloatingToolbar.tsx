import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { FollowingHeaders } from '@/components/scrolling/ScrollView';

import { TodayToolbar } from './TodayHeader';

/** Fades in over the feed once the header has scrolled away. */
export const FloatingToolbar = (props: { scrollView: RefObject<ScrollView | null> }) => (
  <FollowingHeaders {...props} header={<TodayToolbar />} />
);
