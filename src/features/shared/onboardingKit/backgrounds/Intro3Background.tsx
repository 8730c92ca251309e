import { memo } from 'react';
import { Column, Image, RightShape, ScalingWrapper } from '@/components';
import { ImageSources } from '@/components/pictures';
import { Colors, useViewport } from '@/core/theme';

/** Follows the texts of its page, unlike the others. */
export const Intro3Background = memo(function Intro3Background() {
  const { width } = useViewport();
  return (
    <ScalingWrapper>
      <Column style={{ height: width * 0.63, pointerEvents: 'none' }}>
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
