import type { PropsWithChildren } from 'react';
import { Column } from '@/components';
import type { FlatStyle } from '@/core/theme';

/** Scenery along the lower edge; what it lies under can be touched. */
export const BottomAnchored = ({ style, children }: PropsWithChildren<{ style?: FlatStyle }>) => (
  <Column
    style={[{ position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' }, style]}
  >
    {children}
  </Column>
);
