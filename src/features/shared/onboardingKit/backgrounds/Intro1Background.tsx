import { memo } from 'react';

import { CroppedImage, Gap, RightShape, ScalingWrapper } from '@/components';
import { ImageSources } from '@/components/pictures';
import { Colors, useViewport } from '@/core/theme';

import { Scenery } from './Scenery';

export const Intro1Background = memo(function Intro1Background() {
  const { width } = useViewport();
  return (
    <Scenery headroom={width * 0.17}>
      <ScalingWrapper>
        <RightShape
          color={Colors.passion3}
          width={width / 2}
          style={{ position: 'absolute', bottom: 20, left: width / 4 }}
        />
        <CroppedImage source={ImageSources.ONBOARDING_1} crop="bottom" aspectRatio={0.99} />
      </ScalingWrapper>
      <Gap bottom inline="mt:30" />
    </Scenery>
  );
});
