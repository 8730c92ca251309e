import type { ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import type { DimensionValue } from 'react-native';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { Column } from '../layout/boxes';
import { Image, type ImageProps } from './Image';

interface CroppedImageProps extends Pick<
  ImageProps,
  'source' | 'placeholder' | 'placeholderColor' | 'accessibilityLabel'
> {
  /** Aspect ratio of the box. */
  aspectRatio?: number;
  /** Aspect ratio of the picture. If it isn't known, the picture is hidden until it has loaded. */
  imageAspectRatio?: number;
  /** The end that is cut off. By default both are cut evenly. */
  crop?: 'top' | 'bottom';
  width?: DimensionValue;
  /** Placed behind its siblings. */
  background?: boolean;
  inline?: InlineStyle;
}

const alignment = { bottom: 'flex-start', top: 'flex-end' } as const;

export function CroppedImage({
  aspectRatio = 1,
  imageAspectRatio,
  crop,
  width = '100%',
  background,
  inline,
  placeholder = false,
  ...picture
}: CroppedImageProps) {
  const [ratio, setRatio] = useState(imageAspectRatio);
  const measure = ({ source }: ImageLoadEventData) => setRatio(source.width / source.height);

  return (
    <Column
      style={[
        { overflow: 'hidden', aspectRatio, width, position: background ? 'absolute' : 'relative' },
        { justifyContent: crop ? alignment[crop] : 'center' },
        parseInline(inline),
      ]}
    >
      <Image
        {...picture}
        placeholder={placeholder}
        onLoad={imageAspectRatio ? undefined : measure}
        style={{ width: '100%', aspectRatio: ratio ?? 1, opacity: ratio ? 1 : 0 }}
      />
    </Column>
  );
}
