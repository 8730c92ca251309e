import { memo } from 'react';

import { Column, Image } from '@/components';

const ASPECT_RATIO = 1.97;

interface Props {
  /** Side of the square. */
  size: number;
  uri?: string;
}

/** The right half of a pack's wide picture, where its motif is. */
export const PackImage = memo(function PackImage({ size, uri }: Props) {
  return (
    <Column inline="br:6 ov:hidden" style={{ width: size, height: size }}>
      <Image
        source={{ uri }}
        inline="pos:absolute t:0 r:0 b:0"
        style={{ aspectRatio: ASPECT_RATIO }}
      />
    </Column>
  );
});

/** In the corner of a question's picture: the pack that it is from. */
export const PackInset = ({ uri }: Pick<Props, 'uri'>) =>
  uri ? (
    <Column inline="pos:absolute l:-4 b:-4 bw:2 br:8 bc:@light">
      <PackImage size={20} uri={uri} />
    </Column>
  ) : null;
