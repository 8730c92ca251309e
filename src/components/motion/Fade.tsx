import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import type { FadeIn, FadeOut } from 'react-native-reanimated';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

export interface FadeProps {
  visible?: boolean;
  children?: ReactNode;
  inline?: InlineStyle;
  /** Milliseconds. */
  duration?: number;
  delay?: number;
}

interface Props extends FadeProps {
  /** Plays each time the children appear. */
  entering: typeof FadeIn | typeof FadeOut;
  /** What it leaves them at. */
  opacity?: number;
}

export function Fade({
  visible,
  children,
  inline,
  duration = 120,
  delay = 0,
  entering,
  opacity,
}: Props) {
  if (!visible) return null;
  return (
    <Animated.View
      entering={entering.duration(duration).delay(delay)}
      style={[{ opacity }, parseInline(inline)]}
    >
      {children}
    </Animated.View>
  );
}
