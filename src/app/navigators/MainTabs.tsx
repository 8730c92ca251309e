import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { useTranslation } from '@/core/texts';
import { RouteNames } from '@/navigation/routes';
import { useTabBarOptions } from '@/navigation/tabs';

import { componentOf } from './componentOf';
import { TABS } from './routeTree';
import { TabBar } from './TabBar';
import { TabBarIcon } from './TabBarIcon';
import { useChatUnreadCount } from './useChatUnreadCount';

const Tabs = createBottomTabNavigator();

const LABELS = {
  [RouteNames.TodayStack]: 'home.bottom-nav',
  [RouteNames.ExploreStack]: 'explore.bottom-nav',
  [RouteNames.DiscussStack]: 'discuss.bottom-nav',
  [RouteNames.UsStack]: 'us.bottom-nav',
} as const;

export function MainTabs() {
  const t = useTranslation();
  const options = useTabBarOptions();
  const badges = { [RouteNames.DiscussStack as string]: useChatUnreadCount() || undefined };

  return (
    <Tabs.Navigator backBehavior="history" screenOptions={options} tabBar={TabBar}>
      {TABS.map(name => (
        <Tabs.Screen
          key={name}
          name={name}
          getComponent={() => componentOf(name)}
          options={{
            title: t(LABELS[name]),
            tabBarIcon: ({ color }) => <TabBarIcon name={name} color={color} />,
            tabBarBadge: badges[name],
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
