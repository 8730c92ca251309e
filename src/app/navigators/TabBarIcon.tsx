import { memo } from 'react';

import { Column, ImageIcon } from '@/components';
import { RouteNames } from '@/navigation/routes';

import type { TABS } from './routeTree';

const ICONS = {
  [RouteNames.TodayStack]: 'homeIcon',
  [RouteNames.ExploreStack]: 'exploreIcon',
  [RouteNames.DiscussStack]: 'chatIcon',
  [RouteNames.UsStack]: 'usIcon',
};

interface Props {
  name: (typeof TABS)[number];
  color: string;
}

export const TabBarIcon = memo(function TabBarIcon({ name, color }: Props) {
  return (
    <Column inline="w:25 h:25">
      <ImageIcon icon={ICONS[name]} size={25} color={color} />
    </Column>
  );
});
