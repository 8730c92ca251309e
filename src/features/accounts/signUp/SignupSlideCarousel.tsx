import { useRef, useState, type ComponentType } from 'react';

import {
  Column,
  Filler,
  InfiniteCarousel,
  Label,
  Pressable,
  Row,
  type CarouselHandle,
} from '@/components';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors, useViewport } from '@/core/theme';

import { CommunicationAsset, ConnectionAsset, IntimacyAsset } from './registrationScenes';

interface Slide {
  titleTr: TextKey;
  descriptionTr: TextKey;
  image: ComponentType;
}

const ROOMY_WINDOW = 750;
const IMAGE_HEIGHT = 212;

function SignupSlide({ titleTr, descriptionTr, image: Image }: Slide) {
  const { height } = useViewport();
  const scale = Math.min(1, height / ROOMY_WINDOW);
  return (
    <Column inline="f:1 ph:20 pb:20">
      <Filler />
      <Column inline="fb:400 fs:1 @center">
        <Column inline="@center" style={{ height: IMAGE_HEIGHT * scale, transform: [{ scale }] }}>
          <Image />
        </Column>
        <Label title2Bold center tr={titleTr} inline="mt:20" />
        <Label body center colorLight tr={descriptionTr} inline="mt:10" />
      </Column>
      <Filler />
    </Column>
  );
}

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

/** Three slides that present the app and advance automatically. */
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

interface Props {
  labels: TextKey[];
  selected: number;
  onSelect: (index: number) => void;
}

const hitSlop = { left: 10, right: 10, top: 20, bottom: 20 };

/** A bar for each slide. */
function SlideIndicator({ labels, selected, onSelect }: Props) {
  const t = useTranslation();
  return (
    <Row between inline="pos:absolute l:20 r:20 b:10">
      {labels.map((label, index) => (
        <Pressable
          key={label}
          accessibilityLabel={t(label)}
          aria-selected={index === selected}
          hitSlop={hitSlop}
          onPress={() => onSelect(index)}
          style={{
            width: '30%',
            height: 4,
            borderRadius: 2,
            backgroundColor: index === selected ? Colors.primaryColor : Colors.lightGrey,
            opacity: index === selected ? 1 : 0.5,
          }}
        />
      ))}
    </Row>
  );
}
