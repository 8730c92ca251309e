import { memo } from 'react';

import { CroppedImage, Gap, RightShape } from '@/components';
import { ImageSources } from '@/components/pictures';
import { Colors, useViewport } from '@/core/theme';

import { Scenery } from './Scenery';

export const NotificationsBackground = memo(function NotificationsBackground() {
  const { width } = useViewport();
  return (
    <Scenery>
      <RightShape
        color={Colors.tertiaryDark}
        width={width * 1.2}
        style={{ position: 'absolute', bottom: -width / 1.6 }}
      />
      <CroppedImage source={ImageSources.ONBOARDING_4} aspectRatio={1.19} inline="mb:50" />
      <Gap bottom />
    </Scenery>
  );
});
