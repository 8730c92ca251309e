import { memo, type PropsWithChildren } from 'react';

import {
  Column,
  CroppedImage,
  Gap,
  Gradient,
  Image,
  Loading,
  RightShape,
  ScalingWrapper,
} from '@/components';
import { ImageSources } from '@/components/pictures';
import { Colors, useSafeDimensions, useViewport, withAlpha } from '@/core/theme';
import { STD_HEIGHT } from '@/lib/utils';

/**
 * A picture at the bottom edge of the page, in the space below the texts. If that is too
 * small, the picture is cut off at the bottom and doesn't cover the texts. `headroom` is the
 * empty space at the top of the drawing.
 */
const Scenery = ({ headroom = 0, children }: PropsWithChildren<{ headroom?: number }>) => (
  <Column style={{ flex: 1, marginTop: -headroom, zIndex: -1, pointerEvents: 'none' }}>
    <Column style={{ marginTop: 'auto' }}>{children}</Column>
  </Column>
);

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

/** Positioned below the page's texts, unlike the other backgrounds. */
export const Intro3Background = memo(function Intro3Background() {
  const { width, height } = useViewport();
  const boxHeight = width * 0.63;
  // On tall screens the drawing is scaled up and would cover the texts, so move it down.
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

const shade = [withAlpha(Colors.dark, 0.7), withAlpha(Colors.dark, 0.6)] as const;

/** Covers a page that is about to close. */
export const LoadingGradient = memo(function LoadingGradient() {
  return (
    <Gradient overlay colors={shade}>
      <Loading fill transparent color={Colors.light} />
    </Gradient>
  );
});

export const HeartBackground = () => (
  <RightShape fill="#fdf7ff" style={{ position: 'absolute', top: 122, right: 0 }} />
);

export const Placeholder = () => <Column inline="f:1 bg:@primaryColorLight" />;
