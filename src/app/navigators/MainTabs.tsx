import {
  BottomTabBar,
  type BottomTabBarProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';

import { ImageIcon, NextFrame } from '@/components';
import { useOnce } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { useSafeDimensions, withAlpha } from '@/core/theme';
import { useUsTabBarOptions } from '@/features/us';
import { android } from '@/lib/config';
import { runLater } from '@/lib/utils';
import { RouteNames } from '@/navigation/routes';
import { useTabBarOptions } from '@/navigation/tabs';

import { preloadScreens } from '../screens/loadScreen';
import { componentOf } from './componentOf';
import { TABS } from './routeTree';
import { useChatUnreadCount } from './useChatUnreadCount';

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

const TabBarIcon = memo(function TabBarIcon({ name, color }: Props) {
  return <ImageIcon icon={ICONS[name]} size={25} color={color} />;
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

/** Has its place from the beginning, but what the tabs show comes first. */
function TabBar(props: BottomTabBarProps) {
  const minHeight = useSafeDimensions().tabBarHeight + props.insets.bottom;
  return (
    <View style={[edge, { minHeight }]}>
      <NextFrame>
        <BottomTabBar {...props} />
      </NextFrame>
    </View>
  );
}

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
    <Tabs.Navigator
      backBehavior="history"
      screenOptions={options}
      tabBar={props => <TabBar {...props} />}
    >
      {TABS.map(name => (
        <Tabs.Screen
          key={name}
          name={name}
          getComponent={() => componentOf(name)}
          options={({ navigation }) => ({
            title: t(LABELS[name]),
            // The bar lays an icon for each state over the other, and hides one.
            tabBarIcon: ({ color, focused }) =>
              focused === navigation.isFocused() ? <TabBarIcon name={name} color={color} /> : null,
            tabBarBadge: badges[name],
            tabBarAccessibilityLabel: labelOf(name),
          })}
        />
      ))}
    </Tabs.Navigator>
  );
}
