import { memo } from 'react';

import { Column, Image, RightShape, ScalingWrapper } from '@/components';
import { ImageSources } from '@/components/pictures';
import { Colors, useViewport } from '@/core/theme';
import { STD_HEIGHT } from '@/lib/utils';

/** Follows the texts of its page, unlike the others. */
export const Intro3Background = memo(function Intro3Background() {
  const { width, height } = useViewport();
  const boxHeight = width * 0.63;
  // On tall screens the drawing grows upwards too, where the texts stand.
  const growth = Math.max(height / STD_HEIGHT - 1, 0) * boxHeight;
  return (
    <ScalingWrapper>
      <Column style={{ height: boxHeight, top: growth / 2, pointerEvents: 'none' }}>
        <RightShape
          color={Colors.secondaryColor}
          width={width * 0.43}
          style={{ position: 'absolute', top: -10, left: width / 2 }}
        />
        <Image
          source={ImageSources.ONBOARDING_3}
          placeholder={false}
          style={{ position: 'absolute', bottom: -width / 5, width, aspectRatio: 1 }}
        />
      </Column>
    </ScalingWrapper>
  );
});
