import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { useOnce } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { useUsTabBarOptions } from '@/features/us';
import { runLater } from '@/lib/utils';
import { RouteNames } from '@/navigation/routes';
import { useTabBarOptions } from '@/navigation/tabs';

import { preloadScreens } from '../screens/preloadScreens';
import { componentOf } from './componentOf';
import { TABS } from './routeTree';
import { TabBar, TabBarIcon } from './TabBar';
import { useChatUnreadCount } from './useChatUnreadCount';

const Tabs = createBottomTabNavigator();

const LABELS = {
  [RouteNames.TodayStack]: 'home.bottom-nav',
  [RouteNames.ExploreStack]: 'explore.bottom-nav',
  [RouteNames.DiscussStack]: 'discuss.bottom-nav',
  [RouteNames.UsStack]: 'us.bottom-nav',
} as const;

/** They are there at the first tap, as is today's question. */
const NEXT = [
  RouteNames.DailyQuestion,
  RouteNames.ExploreTab,
  RouteNames.DiscussTab,
  RouteNames.UsStack,
];

export function MainTabs() {
  const t = useTranslation();
  const options = useTabBarOptions();
  useOnce(() => void runLater(() => preloadScreens(NEXT), 3000));
  const badges: { [tab: string]: number | string | undefined } = {
    [RouteNames.DiscussStack]: useChatUnreadCount() || undefined,
    [RouteNames.UsStack]: useUsTabBarOptions().tabBarBadge,
  };

  // Without one of its own a tab is read with its badge in front, as "! Us".
  const labelOf = (name: keyof typeof LABELS) => {
    const badge = badges[name];
    return typeof badge === 'number' ? `${t(LABELS[name])}, ${badge}` : t(LABELS[name]);
  };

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
            tabBarAccessibilityLabel: labelOf(name),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
