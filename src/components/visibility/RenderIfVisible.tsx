import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { useInWindow } from './useInWindow';

/** Draws its children once there is a place for them in the window, and keeps them. */
export function RenderIfVisible({ children }: PropsWithChildren) {
  const { ref, isInWindow, measure } = useInWindow();
  return (
    <View ref={ref} onLayout={measure}>
      {isInWindow ? children : null}
    </View>
  );
}
