import type { ComponentType } from 'react';

import { Column, Filler, Label } from '@/components';
import type { TextKey } from '@/core/texts';
import { useViewport } from '@/core/theme';

export interface Slide {
  titleTr: TextKey;
  descriptionTr: TextKey;
  image: ComponentType;
}

const ROOMY_WINDOW = 750;
const IMAGE_HEIGHT = 212;

export function SignupSlide({ titleTr, descriptionTr, image: Image }: Slide) {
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
