import { isValidElement, memo, useCallback } from 'react';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, useViewport, withAlpha } from '@/core/theme';

import { Gradient } from '../images/Gradient';
import { ImageBackground } from '../images/Image';
import { Filler } from '../layout/spacing';
import { MovingView } from '../scrolling/scrollMotion';
import type { ScrollOffset } from '../scrolling/scrollOffset';
import { frameShift, pictureHeight, pictureShift } from './headerMotion';

/** Describes the picture at the top of a screen's content. */
export interface ImageHeaderFields {
  imageUri?: string;
  imageBlurHash?: string;
  /** Darkens the picture, so that white texts can be read on it. */
  gradient?: boolean;
  /** Width to height, unless the height is given. */
  aspectRatio?: number;
  imageHeight?: number;
  /** Drawn over the picture. */
  children?: ReactNode;
  disableParallax?: boolean;
}

interface ImageHeaderProps extends ImageHeaderFields {
  /** Scroll offset of the content around it. */
  y: ScrollOffset;
  Header?: ReactElement | ComponentType | null;
}

const shade = [withAlpha(Colors.dark, 0.5), withAlpha(Colors.dark, 0.75)] as const;

export const ImageHeader = memo(function ImageHeader({
  y,
  imageUri,
  imageBlurHash,
  gradient,
  aspectRatio = 1,
  imageHeight,
  children,
  disableParallax,
  Header,
}: ImageHeaderProps) {
  const { width } = useViewport();
  const height = imageHeight || Math.round(width / aspectRatio);

  // The frame ends where the content begins. Otherwise the picture, which scrolls more
  // slowly, would lie below the content.
  const frameAt = useCallback(
    (offset: number) => {
      'worklet';
      return {
        height: pictureHeight(offset, height),
        transform: [{ translateY: frameShift(offset, height) }],
      };
    },
    [height],
  );
  const pictureAt = useCallback(
    (offset: number) => {
      'worklet';
      return { transform: [{ translateY: disableParallax ? 0 : pictureShift(offset, height) }] };
    },
    [disableParallax, height],
  );

  return (
    <>
      <Filler height={height} />
      <MovingView y={y} styleAt={frameAt} style={styles.frame}>
        <MovingView y={y} styleAt={pictureAt} style={StyleSheet.absoluteFill}>
          {imageUri ? (
            <ImageBackground
              source={{ uri: imageUri, blurHash: imageBlurHash }}
              placeholder
              placeholderColor={Colors.dark}
            />
          ) : null}
          {gradient ? <Gradient overlay colors={shade} /> : null}
          {children}
        </MovingView>
      </MovingView>
      {isValidElement(Header) ? Header : Header ? <Header /> : null}
    </>
  );
});

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
});
