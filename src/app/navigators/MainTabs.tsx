import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { useTranslation } from '@/core/texts';
import { RouteNames } from '@/navigation/routes';

import { screenOf } from '../screens/screenOf';

import { DiscussStack, ExploreStack } from './featureStacks';

const Tabs = createBottomTabNavigator();

export function MainTabs() {
  const t = useTranslation();
  return (
    <Tabs.Navigator backBehavior="history" screenOptions={{ headerShown: false }}>
      <Tabs.Screen
        name={RouteNames.TodayStack}
        getComponent={() => screenOf(RouteNames.TodayStack)}
        options={{ title: t('home.bottom-nav') }}
      />
      <Tabs.Screen
        name={RouteNames.ExploreStack}
        component={ExploreStack}
        options={{ title: t('explore.bottom-nav') }}
      />
      <Tabs.Screen
        name={RouteNames.DiscussStack}
        component={DiscussStack}
        options={{ title: t('discuss.bottom-nav') }}
      />
      <Tabs.Screen
        name={RouteNames.UsStack}
        getComponent={() => screenOf(RouteNames.UsStack)}
        options={{ title: t('us.bottom-nav') }}
      />
    </Tabs.Navigator>
  );
}
