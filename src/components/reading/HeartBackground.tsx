import type { ReactNode } from 'react';

import { Colors, useViewport } from '@/core/theme';

import { Column } from '../layout/Column';
import { RightShape } from '../shapes/RightShape';

/** Half of the mark, cut by the right edge, behind the first section of a feed. */
export function HeartBackground({ children }: { children?: ReactNode }) {
  const { normalizeWidth } = useViewport();
  return (
    <>
      <Column inline="pos:absolute t:0 r:0 b:0 ov:hidden z:-2">
        <RightShape width={normalizeWidth(180)} fill={Colors.secondaryColor} />
      </Column>
      <Column inline="pt:20">{children}</Column>
    </>
  );
}
