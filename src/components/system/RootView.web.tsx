import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Browsers hand touches to the elements themselves, so the code of gestures can come with the first of them. */
export const RootView = ({ children }: { children?: ReactNode }) => (
  <View style={{ flex: 1 }}>{children}</View>
);
