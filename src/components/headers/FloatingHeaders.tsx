import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { AnimatedHeader } from './AnimatedHeader';
import { StickyHeader } from './StickyHeader';

interface Props {
  /** Scroll offset of the content below. */
  y: SharedValue<number>;
  header?: ReactNode;
  stickyHeader?: ReactNode;
  stickyHeaderOffset?: number;
}

/** What lists and scroll views show over their content once that has scrolled. */
export const FloatingHeaders = ({ y, header, stickyHeader, stickyHeaderOffset = 0 }: Props) => (
  <>
    {header ? <AnimatedHeader y={y} header={header} /> : null}
    {stickyHeader ? (
      <StickyHeader y={y} offset={stickyHeaderOffset}>
        {stickyHeader}
      </StickyHeader>
    ) : null}
  </>
);
