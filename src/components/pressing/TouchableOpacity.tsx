import { memo } from 'react';
import type { TouchableOpacityProps } from 'react-native';

import { Touchable } from './Touchable';

export const TouchableOpacity = memo(function TouchableOpacity(props: TouchableOpacityProps) {
  return <Touchable accessibilityRole="button" activeOpacity={0.9} {...props} />;
});
