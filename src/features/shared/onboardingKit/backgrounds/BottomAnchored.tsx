import type { PropsWithChildren } from 'react';
import { Column } from '@/components';
import type { FlatStyle } from '@/core/theme';

const place = { position: 'absolute', left: 0, right: 0, bottom: 0 } as const;

/** Scenery along the lower edge: on short screens it reaches behind the texts, and never takes a touch. */
export const BottomAnchored = ({ style, children }: PropsWithChildren<{ style?: FlatStyle }>) => (
  <Column style={[place, { zIndex: -1, pointerEvents: 'none' }, style]}>{children}</Column>
);
