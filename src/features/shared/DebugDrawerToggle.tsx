import { DrawerActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';

import { Column } from '@/components';
import { useFeatures } from '@/core/toggles';
import { dev } from '@/lib/config';

/** If the debug tools are enabled, a long press on the children opens them. */
export function DebugDrawerToggle({ children }: { children: ReactNode }) {
  const { hasDebugDrawer } = useFeatures();
  const navigation = useNavigation();
  if (!dev() && !hasDebugDrawer) return children;

  const toggle = () => navigation.dispatch(DrawerActions.toggleDrawer());
  const longPress = Gesture.LongPress()
    .minDuration(250)
    .maxDistance(40)
    .shouldCancelWhenOutside(false)
    .onStart(() => scheduleOnRN(toggle));
  return (
    <GestureDetector gesture={longPress}>
      <Column inline="pv:20 ph:40">{children}</Column>
    </GestureDetector>
  );
}
