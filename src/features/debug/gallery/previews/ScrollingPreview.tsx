import { useState } from 'react';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { Column, Label, ScrollProgress, ScrollView, Toolbar } from '@/components';
import { ImageSources } from '@/components/pictures';

import { Specimen } from './Specimen';

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);
const lines = Array.from({ length: 30 }, (_, index) => `Line ${index + 1}`);
const Lines = () =>
  lines.map(line => (
    <Label key={line} body inline="ph:20 pv:6">
      {line}
    </Label>
  ));

/** The bar shows the scroll position of the text below. */
function ReadText() {
  const y = useSharedValue(0);
  const [height, setHeight] = useState(0);
  const follow = useAnimatedScrollHandler(event => y.set(event.contentOffset.y));
  return (
    <>
      <ScrollProgress y={y} contentHeight={height} />
      <AnimatedScrollView
        inline="f:1"
        onScroll={follow}
        scrollEventThrottle={1}
        onContentSizeChange={(_, contentHeight) => setHeight(contentHeight)}
      >
        <Lines />
      </AnimatedScrollView>
    </>
  );
}

/** Headers that react to scrolling, in a small window. */
export const ScrollingPreview = () => (
  <Column inline="f:1 pt:20">
    <Specimen
      name="ScrollView with a picture, a toolbar and a pinned header"
      inline="h:360 ov:hidden"
    >
      <ScrollView
        header={<Toolbar title="AnimatedHeader" />}
        imageHeader={{
          imageUri: ImageSources.UNSUPPORTED.uri,
          aspectRatio: 1.6,
          gradient: true,
          children: (
            <Label title2Bold white inline="p:20">
              ImageHeader
            </Label>
          ),
        }}
        stickyHeader={
          <Label headline inline="p:20">
            StickyHeader
          </Label>
        }
        stickyHeaderOffset={400}
      >
        <Lines />
      </ScrollView>
    </Specimen>
    <Specimen name="ScrollProgress" inline="h:240">
      <ReadText />
    </Specimen>
  </Column>
);
