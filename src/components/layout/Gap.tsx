import { memo } from 'react';
import { View } from 'react-native';

import { type InlineStyle, parseInline, useSafeDimensions } from '@/core/theme';

import { Filler } from './Filler';

/** Ends a page's scrolled content. */
export const Footer = memo(function Footer({ extraMargin = 20 }: { extraMargin?: number }) {
  const { bottom } = useSafeDimensions();
  return <Filler height={bottom + extraMargin} />;
});

interface GapProps {
  /** As high as the safe area at the top of the screen. */
  top?: boolean;
  /** As high as the safe area at the bottom of the screen. */
  bottom?: boolean;
  height?: number;
  inline?: InlineStyle;
}

export const Gap = memo(function Gap({ top, bottom, height = 0, inline }: GapProps) {
  const safe = useSafeDimensions();
  const size = { width: 1, height: top ? safe.top : bottom ? safe.bottom : height };
  return <View style={[size, parseInline(inline)]} />;
});
