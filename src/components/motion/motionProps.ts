import type { ReactNode } from 'react';

import type { InlineStyle } from '@/core/theme';

export interface FadeProps {
  visible?: boolean;
  children?: ReactNode;
  inline?: InlineStyle;
  /** Milliseconds. */
  duration?: number;
  delay?: number;
}

export interface SlideInBottomProps {
  visible?: boolean;
  children?: ReactNode;
  inline?: InlineStyle;
  /** Milliseconds. */
  delay?: number;
  duration?: number;
  /** Offsets below its final place, in points, at which the movement begins and ends. */
  from?: number;
  to?: number;
}
