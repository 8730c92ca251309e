import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { Button, Column, Image, Row, StatusBar } from '@/components';
import { Colors, useViewport } from '@/core/theme';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import type { Photo, Region, Size } from '@/services/photos';

import { centred, fill, keepFilled, toRegion, type Placement } from './cropping';

type Props = ModalOptionProps & {
  photo: Photo;
  /** The required aspect ratio. */
  target: Size;
  /** Called without a region when the user cancels. */
  onDone: (region?: Region) => void;
};

const MARGIN = 20;

function CropPhoto({ photo, target, onDone }: Props) {
  const { width } = useViewport();
  const frame = useMemo(() => {
    const inner = width - 2 * MARGIN;
    return { width: inner, height: (inner * target.height) / target.width };
  }, [width, target]);
  const shown = fill(photo, frame);
  const { gesture, placement } = useCropGesture(shown, frame);
  const place = useAnimatedStyle(() => {
    const { x, y, zoom } = placement.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom }] };
  });

  return (
    <Column
      pointerEvents="auto"
      inline="f:1 jc:center bg:@dark"
      style={{ paddingHorizontal: MARGIN }}
    >
      <StatusBar light />
      <GestureDetector gesture={gesture} touchAction="none">
        <View style={[styles.frame, frame]}>
          <Animated.View style={[shown, place]}>
            <Image source={{ uri: photo.uri }} placeholder={false} style={shown} />
          </Animated.View>
        </View>
      </GestureDetector>
      <Row between inline="mt:30">
        <Button transparent tr="us.photo_cancel" onPress={() => onDone()} />
        <Button
          tr="misc.confirm"
          color={Colors.primaryColor}
          onPress={() => onDone(toRegion(photo, frame, placement.get()))}
        />
      </Row>
    </Column>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 10 },
});

/** Lets the user choose the part of a photo to keep; undefined if they cancel. */
export function useCropPhoto() {
  const { show, hide } = useModalManager();
  return useCallback(
    (photo: Photo, target: Size) =>
      new Promise<Region | undefined>(resolve => {
        const finish = (region?: Region) => {
          resolve(region);
          hide();
        };
        show(
          <CropPhoto
            photo={photo}
            target={target}
            onDone={finish}
            modalInline="m:0"
            onModalClose={() => resolve(undefined)}
          />,
        );
      }),
    [show, hide],
  );
}

/** Lets the user move and zoom the photo behind the frame, with the fingers or by a double click. */
function useCropGesture(shown: Size, frame: Size) {
  const placement = useSharedValue(centred);
  const { width, height } = shown;

  const gesture = useMemo(() => {
    const place = (change: Partial<Placement>) => {
      'worklet';
      placement.set(keepFilled({ width, height }, frame, { ...placement.get(), ...change }));
    };
    const pan = Gesture.Pan().onChange(({ changeX, changeY }) => {
      const { x, y } = placement.get();
      place({ x: x + changeX, y: y + changeY });
    });
    const pinch = Gesture.Pinch().onChange(({ scaleChange }) =>
      place({ zoom: placement.get().zoom * scaleChange }),
    );
    const doubleTap = Gesture.Tap()
      .numberOfTaps(2)
      .onEnd(() => place({ zoom: placement.get().zoom > 1 ? 1 : 2 }));
    return Gesture.Simultaneous(pan, pinch, doubleTap);
  }, [width, height, frame, placement]);

  return { gesture, placement };
}
