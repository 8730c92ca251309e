import type { ReactNode } from 'react';
import { View } from 'react-native';

/** In browsers gestures need no root element, so their code is loaded when it is first used. */
export const RootView = ({ children }: { children?: ReactNode }) => (
  <View style={{ flex: 1 }}>{children}</View>
);
