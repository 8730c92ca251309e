import { useState } from 'react';

import {
  Button,
  Column,
  FadeIn,
  FadeOut,
  Label,
  Lottie,
  RenderIfVisible,
  RenderWhenVisible,
  Row,
  ScrollView,
  SlideInBottom,
  SlideOutTopAndFadeOut,
} from '@/components';
import { Animations } from '@/components/animations';

import { Specimen } from './Specimen';

const Block = ({ name }: { name: string }) => (
  <Column inline="p:10 mt:10 br:4 bg:@secondaryColor">
    <Label caption1>{name}</Label>
  </Column>
);

/** All animations in a loop, on a background on which light and dark parts are visible. */
export function MotionPreview() {
  const [isVisible, setVisible] = useState(true);
  return (
    <ScrollView inline="pv:20">
      <Specimen name="FadeIn, FadeOut, SlideInBottom, SlideOutTopAndFadeOut" inline="ph:20">
        <Button short onPress={() => setVisible(!isVisible)}>
          {isVisible ? 'Hide' : 'Show'}
        </Button>
        <Column inline="h:180">
          <FadeIn visible={isVisible} duration={600}>
            <Block name="FadeIn" />
          </FadeIn>
          <FadeOut visible={isVisible} duration={600}>
            <Block name="FadeOut" />
          </FadeOut>
          <SlideInBottom visible={isVisible}>
            <Block name="SlideInBottom" />
          </SlideInBottom>
          <SlideOutTopAndFadeOut visible={isVisible}>
            <Block name="SlideOutTopAndFadeOut" />
          </SlideOutTopAndFadeOut>
        </Column>
      </Specimen>
      <Specimen name="RenderIfVisible, RenderWhenVisible" inline="ph:20">
        <RenderIfVisible>
          <Block name="RenderIfVisible" />
        </RenderIfVisible>
        <RenderWhenVisible>
          <Block name="RenderWhenVisible" />
        </RenderWhenVisible>
      </Specimen>
      <Row top inline="fw:wrap ph:10">
        {Object.entries(Animations).map(([name, load]) => {
          const source = load();
          return (
            <Column key={name} inline="w:50% p:10">
              <Column inline="bg:@tertiaryDark br:4 ov:hidden">
                <Lottie loop source={source} style={{ aspectRatio: source.w / source.h }} />
              </Column>
              <Label caption1 inline="mt:4">
                {name}
              </Label>
            </Column>
          );
        })}
      </Row>
    </ScrollView>
  );
}
