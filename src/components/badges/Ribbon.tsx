import { memo } from 'react';
import type { ReactNode } from 'react';

import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { RibbonEdge } from './RibbonEdge';

export interface RibbonProps {
  children?: ReactNode;
  highlightColor: string;
  /** Where the band folds back. */
  shadowColor: string;
}

export const Ribbon = memo(function Ribbon({ children, ...colours }: RibbonProps) {
  return (
    <Row top>
      <RibbonEdge {...colours} />
      <Column
        // One point over the left end, so that no gap shows between the two.
        inline="h:22 ph:26 @center ml:-1"
        style={{ backgroundColor: colours.highlightColor }}
      >
        {children}
      </Column>
      <RibbonEdge {...colours} mirrored />
    </Row>
  );
});
