import type { PropsWithChildren } from 'react';

import { Column } from '@/components';

/**
 * Stands on the lower edge of the page, in the room that the texts above it leave. Where that is too little, it
 * sinks below the edge rather than rise behind the texts. `headroom` is what its drawing leaves empty at the top.
 */
export const Scenery = ({ headroom = 0, children }: PropsWithChildren<{ headroom?: number }>) => (
  <Column style={{ flex: 1, marginTop: -headroom, zIndex: -1, pointerEvents: 'none' }}>
    <Column style={{ marginTop: 'auto' }}>{children}</Column>
  </Column>
);
