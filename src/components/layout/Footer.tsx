import { memo } from 'react';

import { useSafeDimensions } from '@/core/theme';

import { Filler } from './Filler';

/** Ends a page's scrolled content. */
export const Footer = memo(function Footer({ extraMargin = 20 }: { extraMargin?: number }) {
  const { bottom } = useSafeDimensions();
  return <Filler height={bottom + extraMargin} />;
});
