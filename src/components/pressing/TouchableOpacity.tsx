import { memo } from 'react';
import { TouchableOpacity as PlatformTouchable } from 'react-native';
import type { TouchableOpacityProps } from 'react-native';
import { TouchableOpacity as GestureTouchable } from 'react-native-gesture-handler';

import { android } from '@/lib/config';

// Both accept the same props, but their types aren't compatible.
const Touchable = android()
  ? (GestureTouchable as unknown as typeof PlatformTouchable)
  : PlatformTouchable;

export const TouchableOpacity = memo(function TouchableOpacity(props: TouchableOpacityProps) {
  return <Touchable accessibilityRole="button" activeOpacity={0.9} {...props} />;
});
