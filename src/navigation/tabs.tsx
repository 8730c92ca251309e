import type {
  BottomTabNavigationOptions,
  BottomTabBarButtonProps,
} from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fixedTextSize, fontFamily, useAppTheme, useSafeDimensions } from '@/core/theme';

/** The options that all tabs share. */
export function useTabBarOptions(): BottomTabNavigationOptions {
  const { dark, disabled, navigationBackground, fandango, light } = useAppTheme().colors;
  const height = useSafeDimensions().tabBarHeight + useSafeAreaInsets().bottom;
  return useMemo(
    () => ({
      headerShown: false,
      tabBarShowLabel: true,
      // The height of the bar is fixed, so its labels must not grow.
      tabBarAllowFontScaling: false,
      tabBarLabelPosition: 'below-icon',
      tabBarActiveTintColor: dark,
      tabBarInactiveTintColor: disabled,
      tabBarActiveBackgroundColor: navigationBackground,
      tabBarInactiveBackgroundColor: navigationBackground,
      tabBarStyle: { height, borderTopWidth: 0 },
      tabBarButton: TabBarButton,
      tabBarIconStyle: { width: 25, height: 25, marginTop: 8 },
      tabBarLabelStyle: { ...fixedTextSize, ...fontFamily('500'), marginTop: 1, marginBottom: 4 },
      tabBarBadgeStyle: {
        ...fixedTextSize,
        ...fontFamily(),
        top: -6,
        end: -24,
        height: 20,
        minWidth: 20,
        // Browsers would cut the number at the width of the icon, which has room for two digits.
        maxWidth: 50,
        margin: 0,
        padding: 0,
        borderRadius: 10,
        borderWidth: 2,
        borderColor: light,
        backgroundColor: fandango,
        color: light,
        fontSize: 12,
        lineHeight: 16,
        textAlign: 'center',
        textAlignVertical: 'center',
      },
    }),
    [dark, disabled, navigationBackground, fandango, light, height],
  );
}

/** The standard button has padding, for which the bar is too low. */
const TabBarButton = ({ style, ...props }: BottomTabBarButtonProps) => (
  <PlatformPressable {...props} style={[style, { padding: 0 }]} />
);
