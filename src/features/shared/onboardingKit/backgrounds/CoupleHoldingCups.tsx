import { DeviceType, deviceType } from 'expo-device';
import { memo } from 'react';

import { Column, ImageBackground, ScalingWrapper } from '@/components';
import { ImageSources } from '@/components/pictures';

import { BottomAnchored } from './BottomAnchored';

const isTablet = deviceType === DeviceType.TABLET;

/** The welcome page's picture, along its lower edge. */
export const CoupleHoldingCups = memo(function CoupleHoldingCups() {
  return (
    <BottomAnchored style={{ bottom: '12%', aspectRatio: isTablet ? 1.2 : 1 }}>
      <ScalingWrapper>
        <Column style={{ width: '100%', aspectRatio: 1 }}>
          <ImageBackground source={ImageSources.ONBOARDING_0} />
        </Column>
      </ScalingWrapper>
    </BottomAnchored>
  );
});
