import {
  BottomTabBar,
  type BottomTabBarProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import { memo, useLayoutEffect, type ComponentProps } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { ImageIcon, NextFrame } from '@/components';
import { inertUnless } from '@/components/pagers/SwiperPage';
import { useOnce } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { useSafeDimensions, withAlpha } from '@/core/theme';
import { useUsTabBarOptions } from '@/features/us';
import { android } from '@/lib/config';
import { runLater } from '@/lib/utils';
import { RouteNames } from '@/navigation/routes';
import { useTabBarOptions } from '@/navigation/tabs';

import { preloadScreens } from '../screens/lazyScreen';
import { componentOf } from './componentOf';
import { TABS } from './routeTree';
import { useChatUnreadCount } from './useChatUnreadCount';

const ICONS = {
  [RouteNames.TodayStack]: 'homeIcon',
  [RouteNames.ExploreStack]: 'exploreIcon',
  [RouteNames.DiscussStack]: 'chatIcon',
  [RouteNames.UsStack]: 'usIcon',
} as const;

interface Props {
  name: (typeof TABS)[number];
  color: string;
}

const TabBarIcon = memo(function TabBarIcon({ name, color }: Props) {
  return <ImageIcon icon={ICONS[name]} size={25} color={color} />;
});

/** Replaces the standard bar's border, which the options of the tabs remove. */
const edge: ViewStyle = android()
  ? { borderTopWidth: 1, borderTopColor: withAlpha('black', 0.005) }
  : {
      shadowColor: 'rgba(0, 0, 0, 0.1)',
      shadowOffset: { width: 0, height: -0.5 },
      shadowRadius: 0,
      shadowOpacity: 1,
    };

/** Takes up its space at once, but is drawn one frame after the content of the tab. */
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

/** Loaded in the background, so that they open at the first tap without a delay. */
const NEXT = [RouteNames.ExploreTab, RouteNames.DiscussTab, RouteNames.UsStack];

type PageProps = Parameters<NonNullable<ComponentProps<typeof Tabs.Navigator>['screenLayout']>>[0];

/** Hidden tabs stay mounted, and so have to be kept from screen readers and the Tab key. */
function TabPage({ route, children }: PageProps) {
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  return (
    <View {...inertUnless(isSelected)} style={StyleSheet.absoluteFill}>
      {children}
    </View>
  );
}

export function MainTabs() {
  const t = useTranslation();
  const options = useTabBarOptions();
  // Most users open today's question first. A layout effect, to come before all that Today loads in turn.
  useLayoutEffect(() => void preloadScreens([RouteNames.DailyQuestion]), []);
  useOnce(() => void runLater(() => preloadScreens(NEXT)));
  const badges: { [tab: string]: number | string | undefined } = {
    [RouteNames.DiscussStack]: useChatUnreadCount() || undefined,
    [RouteNames.UsStack]: useUsTabBarOptions().tabBarBadge,
  };

  // The accessibility label. Without it a screen reader reads the badge first, as "! Us".
  const labelOf = (name: keyof typeof LABELS) => {
    const badge = badges[name];
    return typeof badge === 'number' ? `${t(LABELS[name])}, ${badge}` : t(LABELS[name]);
  };

  return (
    <Tabs.Navigator
      // Browsers add a step to their history for each visit to a tab, so the app has to remember all visits, too.
      backBehavior={Platform.OS === 'web' ? 'fullHistory' : 'history'}
      screenOptions={options}
      tabBar={props => <TabBar {...props} />}
      screenLayout={props => <TabPage {...props} />}
    >
      {TABS.map(name => (
        <Tabs.Screen
          key={name}
          name={name}
          getComponent={() => componentOf(name)}
          options={({ navigation }) => ({
            title: t(LABELS[name]),
            // The bar draws one icon for each state on top of the other and hides one. Draw only the visible
            // one. The navigation's `isFocused()` won't do: it is false for every tab below another screen.
            tabBarIcon: ({ color, focused }) => {
              const { routes, index } = navigation.getState();
              const isSelected = routes[index]?.name === name;
              return focused === isSelected ? <TabBarIcon name={name} color={color} /> : null;
            },
            tabBarBadge: badges[name],
            tabBarAccessibilityLabel: labelOf(name),
          })}
        />
      ))}
    </Tabs.Navigator>
  );
}
