import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';

import { Column, ImageIcon } from '@/components';
import { withAlpha } from '@/core/theme';
import { android } from '@/lib/config';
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

/** The edge of the standard bar is taken away in the options of the tabs. */
const edge: ViewStyle = android()
  ? { borderTopWidth: 1, borderTopColor: withAlpha('black', 0.005) }
  : {
      shadowColor: 'rgba(0, 0, 0, 0.1)',
      shadowOffset: { width: 0, height: -0.5 },
      shadowRadius: 0,
      shadowOpacity: 1,
    };

export const TabBar = (props: BottomTabBarProps) => (
  <View style={edge}>
    <BottomTabBar {...props} />
  </View>
);
