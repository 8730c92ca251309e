import { useRef } from 'react';

import { Button, Column, InfiniteCarousel, Label, Row, ScrollView, Swiper } from '@/components';
import type { CarouselHandle, PageProps } from '@/components';
import { Colors } from '@/core/theme';

import { Specimen } from './Specimen';

const grounds = [Colors.primaryColor, Colors.highlight, Colors.tertiaryColor];

/** The pager passes these functions to each of its pages. */
const Page = ({ next, previous, isFirst, isLast }: Partial<PageProps>) => (
  <Row around inline="h:160 bg:@primaryColorLight">
    <Button short disabled={isFirst} onPress={() => previous?.()}>
      Previous
    </Button>
    <Button short disabled={isLast} onPress={() => next?.()}>
      Next
    </Button>
  </Row>
);

export function PagersPreview() {
  const carousel = useRef<CarouselHandle>(null);
  return (
    <ScrollView inline="pv:20">
      <Specimen name="InfiniteCarousel">
        <InfiniteCarousel
          ref={carousel}
          enabled
          data={grounds}
          height={160}
          renderItem={({ item, index }) => (
            <Column inline="f:1 @center" style={{ backgroundColor: item }}>
              <Label title1Bold white>
                {index + 1}
              </Label>
            </Column>
          )}
        />
        <Row around inline="mt:10">
          <Button short onPress={() => carousel.current?.prev()}>
            Previous
          </Button>
          <Button short onPress={() => carousel.current?.next()}>
            Next
          </Button>
        </Row>
      </Specimen>
      <Specimen name="Swiper" inline="h:160 ov:hidden">
        <Swiper>
          <Page />
          <Page />
          <Page />
        </Swiper>
      </Specimen>
    </ScrollView>
  );
}
