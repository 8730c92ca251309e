import { memo } from 'react';

import { Column, Image, RightShape, type ContentImage } from '@/components';
import type { InlineStyle } from '@/core/theme';

interface Props {
  image?: ContentImage;
  /** Colour of the shape behind the expert. By default there is no shape. */
  color?: string;
  size: number;
  inline?: InlineStyle;
}

/** An expert's portrait in front of half a heart. */
export const AuthorImage = memo(function AuthorImage({ image, color, size, inline }: Props) {
  const width = size / 1.25;
  const height = size * 1.15;
  return (
    <Column inline={['ov:hidden', inline]} style={{ width: size, height: size }}>
      {color ? (
        <RightShape
          width={width}
          height={height}
          color={color}
          style={{ position: 'absolute', top: size / 2 - height / 4, left: (size - width) / 2 }}
        />
      ) : null}
      <Image image={image} placeholder={false} style={{ width: size, height: size }} />
    </Column>
  );
});
