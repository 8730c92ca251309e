import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View, type ViewStyle } from 'react-native';

import { withAlpha } from '@/core/theme';
import { android } from '@/lib/config';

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
