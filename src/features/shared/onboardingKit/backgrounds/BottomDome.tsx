import { memo } from 'react';

import { Column, RightShape, ScalingWrapper } from '@/components';
import { Colors, useViewport } from '@/core/theme';

import { BottomAnchored } from './BottomAnchored';

/** The hill at the foot of the welcome page's coloured half. */
export const BottomDome = memo(function BottomDome() {
  const { width } = useViewport();
  return (
    <BottomAnchored style={{ bottom: -60, aspectRatio: 1 }}>
      <ScalingWrapper>
        <Column style={{ width: '100%', aspectRatio: 1 }}>
          <RightShape
            color={Colors.light}
            width={width * 1.12}
            style={{ position: 'absolute', left: width * -0.075, top: width / 2.03 }}
          />
        </Column>
      </ScalingWrapper>
    </BottomAnchored>
  );
});
