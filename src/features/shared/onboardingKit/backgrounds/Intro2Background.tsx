import { memo } from 'react';

import { Gap, Image, RightShape, ScalingWrapper } from '@/components';
import { ImageSources } from '@/components/pictures';
import { Colors, useSafeDimensions } from '@/core/theme';

import { Scenery } from './Scenery';

export const Intro2Background = memo(function Intro2Background() {
  const { bottom } = useSafeDimensions(0);
  return (
    <Scenery>
      <ScalingWrapper>
        <RightShape
          color={Colors.vibrant}
          width={233}
          style={{ position: 'absolute', bottom: 24, left: 100 }}
        />
        <Image source={ImageSources.ONBOARDING_2} placeholder={false} inline="w:100% ar:1" />
      </ScalingWrapper>
      <Gap height={bottom} />
    </Scenery>
  );
});
