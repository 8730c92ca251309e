import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import {
  HeaderButton,
  Image,
  ImageIcon,
  InfiniteCarousel,
  Label,
  Row,
  StatusBar,
  type CarouselHandle,
} from '@/components';
import { ModalLayer } from '@/components/sheets/ModalLayer';
import { useTranslation } from '@/core/texts';
import { Colors, useSafeDimensions, useViewport } from '@/core/theme';

import { useZoom } from './useZoom';

interface PhotoProps {
  uri: string;
  pulled: SharedValue<number>;
  onZoom: (isZoomed: boolean) => void;
  onPulledAway: () => void;
}

function Photo({ uri, ...gestures }: PhotoProps) {
  const t = useTranslation();
  const { width, height } = useViewport();
  const { gesture, style } = useZoom({ width, height, ...gestures });
  return (
    <GestureDetector gesture={gesture} touchAction="none">
      <Animated.View style={[{ width, height }, style]}>
        <Image
          source={{ uri }}
          accessibilityLabel={t('stream.photo')}
          resizeMode="contain"
          placeholder={false}
          inline="f:1"
        />
      </Animated.View>
    </GestureDetector>
  );
}

interface Props {
  uris: string[];
  index: number;
  onClosed: () => void;
}

/** The photos of a message, one at a time and as large as the screen. */
export function PhotoViewer({ uris, index, onClosed }: Props) {
  const t = useTranslation();
  const { top } = useSafeDimensions();
  const [isOpen, setOpen] = useState(true);
  const [shown, setShown] = useState(index);
  const [isZoomed, setZoomed] = useState(false);
  const close = useCallback(() => setOpen(false), []);
  const pages = useRef<CarouselHandle>(null);

  const pulled = useSharedValue(0);
  const ground = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(Math.abs(pulled.get()) / 300, 0.7),
  }));

  return (
    <ModalLayer
      visible={isOpen}
      animationIn="fadeIn"
      animationOut="fadeOut"
      animationInTiming={200}
      animationOutTiming={200}
      onBackButtonPress={close}
      onHidden={onClosed}
      accessibilityLabel={t('stream.photos')}
      style={styles.layer}
    >
      <StatusBar light />
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, ground]} />
      <InfiniteCarousel
        ref={pages}
        data={uris}
        defaultIndex={index}
        loop={false}
        windowSize={1}
        enabled={!isZoomed && uris.length > 1}
        onSnapToItem={setShown}
        renderItem={({ item }) => (
          <Photo uri={item} pulled={pulled} onZoom={setZoomed} onPulledAway={close} />
        )}
      />
      {uris.length > 1 ? (
        <Row inline="pos:absolute l:60 r:60 jc:center" style={{ top: top + 12 }}>
          <ImageIcon
            icon="caretIcon"
            size={24}
            color={Colors.light}
            accessibilityLabel={t('packs.previous')}
            disabled={shown === 0}
            hitSlop={10}
            onPress={() => pages.current?.prev()}
          />
          <Label headline white inline="mh:16">
            {t('stream.photo_count')
              .replace('{{ index }}', `${shown + 1}`)
              .replace('{{ photoLength }}', `${uris.length}`)}
          </Label>
          <ImageIcon
            icon="caretIcon"
            rotate={180}
            size={24}
            color={Colors.light}
            accessibilityLabel={t('accessibility.next')}
            disabled={shown === uris.length - 1}
            hitSlop={10}
            onPress={() => pages.current?.next()}
          />
        </Row>
      ) : null}
      <HeaderButton atop right icon="closeIcon" onPress={close} />
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { margin: 0 },
  ground: { backgroundColor: Colors.black },
});
