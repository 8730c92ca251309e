import { memo, useDeferredValue } from 'react';

import { Column, ImageBackground, ScalingWrapper } from '@/components';
import { ImageSources } from '@/components/pictures';
import { useViewport } from '@/core/theme';

import { BottomAnchored } from './BottomAnchored';

/** The shorter side of the smallest tablets. */
const TABLET = 600;

/** The welcome page's picture, along its lower edge. */
export const CoupleHoldingCups = memo(function CoupleHoldingCups() {
  const { width, height } = useViewport();
  const isTablet = Math.min(width, height) >= TABLET;
  // The page can be used before its picture is there.
  const isPictureDue = useDeferredValue(true, false);
  return (
    <BottomAnchored style={{ bottom: '12%', aspectRatio: isTablet ? 1.2 : 1 }}>
      <ScalingWrapper>
        <Column style={{ width: '100%', aspectRatio: 1 }}>
          {isPictureDue ? <ImageBackground source={ImageSources.ONBOARDING_0} /> : null}
        </Column>
      </ScalingWrapper>
    </BottomAnchored>
  );
});
