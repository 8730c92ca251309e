import { memo, type ReactNode } from 'react';

import { Column, Row } from '../layout/boxes';
import { G, Path, Svg } from '../svg';

interface RibbonEdgeProps {
  highlightColor: string;
  shadowColor: string;
  /** For the other end of the band. */
  mirrored?: boolean;
}

const RibbonEdge = ({ highlightColor, shadowColor, mirrored }: RibbonEdgeProps) => (
  <Svg aria-hidden width={30} height={26} viewBox="0 0 30 26">
    <G fillRule="nonzero" transform={mirrored ? 'scale(-1 1) translate(-30 0)' : undefined}>
      <Path d="M30 0V22H18V4A4 4 0 0 1 22 0Z" fill={highlightColor} />
      <Path d="M0 11H18V26H0L5 18.5Z" fill={highlightColor} />
      <Path d="M18 22H25L18 26Z" fill={shadowColor} />
    </G>
  </Svg>
);

interface RibbonProps {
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
