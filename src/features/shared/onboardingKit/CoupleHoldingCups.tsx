import { DeviceType, deviceType } from 'expo-device';
import { memo } from 'react';

import { Column, ImageBackground, ScalingWrapper } from '@/components';
import { ImageSources } from '@/components/pictures';

const isTablet = deviceType === DeviceType.TABLET;

/** The welcome page's picture, along its lower edge. */
export const CoupleHoldingCups = memo(function CoupleHoldingCups() {
  return (
    <Column
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: '12%',
        aspectRatio: isTablet ? 1.2 : 1,
        pointerEvents: 'none',
      }}
    >
      <ScalingWrapper>
        <Column style={{ width: '100%', aspectRatio: 1 }}>
          <ImageBackground source={ImageSources.ONBOARDING_0} />
        </Column>
      </ScalingWrapper>
    </Column>
  );
});
