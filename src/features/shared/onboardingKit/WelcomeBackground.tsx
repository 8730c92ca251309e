import { memo, useDeferredValue, type PropsWithChildren } from 'react';

import { Column, RightShape, ScalingWrapper } from '@/components';
import { Colors, useViewport, type FlatStyle } from '@/core/theme';

import { WelcomePicture } from './WelcomePicture';

const place = {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: 0,
  pointerEvents: 'none',
} as const;

/** A decoration at the bottom edge. */
const BottomAnchored = ({ style, children }: PropsWithChildren<{ style?: FlatStyle }>) => (
  <Column style={[place, style]}>{children}</Column>
);

/** The hill at the bottom of the coloured half of the welcome page. */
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

/** The width of the smallest tablets, in points. */
const TABLET = 600;

/** The picture at the bottom of the welcome page. */
export const CoupleHoldingCups = memo(function CoupleHoldingCups() {
  const { width, height } = useViewport();
  const isTablet = Math.min(width, height) >= TABLET;
  // Deferred, so that the page can be used before its picture has loaded.
  const isPictureDue = useDeferredValue(true, false);
  return (
    <BottomAnchored style={{ bottom: '12%', aspectRatio: isTablet ? 1.2 : 1 }}>
      <ScalingWrapper>
        <Column style={{ width: '100%', aspectRatio: 1 }}>
          {isPictureDue ? <WelcomePicture /> : null}
        </Column>
      </ScalingWrapper>
    </BottomAnchored>
  );
});
