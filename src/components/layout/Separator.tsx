import { memo } from 'react';
import { View } from 'react-native';
import type { ViewProps, ViewStyle } from 'react-native';

import { Colors, parseInline, withAlpha } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

interface SeparatorProps extends ViewProps {
  vertical?: boolean;
  /** Thickness. */
  size?: number;
  color?: string;
  /** A translucent grey, whatever `color` says. */
  grey?: boolean;
  inline?: InlineStyle;
}

const translucentGrey = withAlpha(Colors.lightGrey, 0.4);

export const Separator = memo(function Separator({
  vertical,
  size = 1,
  color = Colors.line,
  grey,
  inline,
  style,
  ...rest
}: SeparatorProps) {
  const line: ViewStyle = {
    pointerEvents: 'none',
    ...(vertical ? { width: size, height: '100%' } : { height: size, width: '100%' }),
    backgroundColor: grey ? translucentGrey : color,
  };
  return <View {...rest} style={[line, parseInline(inline), style]} />;
});
