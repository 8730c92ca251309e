import type { PropsWithChildren } from 'react';

import { Column } from '@/components';
import type { FlatStyle } from '@/core/theme';

const place = {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: 0,
  pointerEvents: 'none',
} as const;

/** Decoration along the lower edge. */
export const BottomAnchored = ({ style, children }: PropsWithChildren<{ style?: FlatStyle }>) => (
  <Column style={[place, style]}>{children}</Column>
);
