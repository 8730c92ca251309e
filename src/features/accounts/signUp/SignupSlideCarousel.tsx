import { useRef, useState } from 'react';

import { Column, InfiniteCarousel, type CarouselHandle } from '@/components';
import { useViewport } from '@/core/theme';

import { CommunicationAsset, ConnectionAsset, IntimacyAsset } from './illustrations';
import { SignupSlide, type Slide } from './SignupSlide';
import { SlideIndicator } from './SlideIndicator';

const INTERVAL_MS = 5000;

const slides: Slide[] = [
  {
    image: CommunicationAsset,
    titleTr: 'registration-screen.screen_1_title',
    descriptionTr: 'registration-screen.screen_1_description',
  },
  {
    image: IntimacyAsset,
    titleTr: 'registration-screen.screen_2_title',
    descriptionTr: 'registration-screen.screen_2_description',
  },
  {
    image: ConnectionAsset,
    titleTr: 'registration-screen.screen_3_title',
    descriptionTr: 'registration-screen.screen_3_description',
  },
];

/** What the app is good for, told in three pictures that turn by themselves. */
export function SignupSlideCarousel({ height }: { height: number }) {
  const { width } = useViewport();
  const carousel = useRef<CarouselHandle>(null);
  const [selected, setSelected] = useState(0);

  return (
    <Column style={{ height }}>
      <InfiniteCarousel
        ref={carousel}
        data={slides}
        renderItem={({ item }) => <SignupSlide {...item} />}
        width={width}
        height={height}
        enabled
        autoPlay
        autoPlayInterval={INTERVAL_MS}
        onProgressChange={(_, progress) => setSelected(Math.round(progress) % slides.length)}
      />
      <SlideIndicator
        labels={slides.map(({ titleTr }) => titleTr)}
        selected={selected}
        onSelect={index => carousel.current?.scrollTo({ index, animated: true })}
      />
    </Column>
  );
}
