import { memo } from 'react';
import { CroppedImage, Gap, RightShape } from '@/components';
import { ImageSources } from '@/components/pictures';
import { Colors, useViewport } from '@/core/theme';
import { STD_HEIGHT } from '@/lib/utils';
import { BottomAnchored } from './BottomAnchored';

export const NotificationsBackground = memo(function NotificationsBackground() {
  const { width, height } = useViewport();
  // On a short screen it sinks, so that the texts and the notification keep their room.
  const sunk = Math.max(STD_HEIGHT - height, 0);
  return (
    <BottomAnchored style={{ bottom: -sunk }}>
      <RightShape
        color={Colors.tertiaryDark}
        width={width * 1.2}
        style={{ position: 'absolute', bottom: -width / 1.6 }}
      />
      <CroppedImage source={ImageSources.ONBOARDING_4} aspectRatio={1.19} inline="mb:50" />
      <Gap bottom />
    </BottomAnchored>
  );
});
