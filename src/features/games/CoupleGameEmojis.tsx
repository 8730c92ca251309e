import { memo } from 'react';

import { Column, Image } from '@/components';
import { useViewport } from '@/core/theme';

interface Placement {
  /** Degrees. */
  rotation: number;
  size: number;
  top: number;
  left: number;
  opacity: number;
}

const upperHalf = (width: number): Placement[] => [
  { rotation: -20, size: 40, top: 60, left: width / 4, opacity: 0.2 },
  { rotation: -20, size: 60, top: 140, left: 30, opacity: 0.3 },
  { rotation: 23, size: 60, top: 100, left: (2 * width) / 3, opacity: 0.4 },
  { rotation: -45, size: 20, top: 30, left: 50, opacity: 0.2 },
  { rotation: -45, size: 40, top: 30, left: 150, opacity: 0.4 },
  { rotation: -45, size: 20, top: 100, left: width - 40, opacity: 0.4 },
  { rotation: 40, size: 30, top: 190, left: width - 60, opacity: 0.3 },
];

const lowerHalf = (width: number) =>
  upperHalf(width)
    .map(({ rotation, top, ...rest }) => ({ ...rest, rotation: -rotation / 2, top: top + 60 }))
    .reverse();

const Half = ({ image, placements }: { image?: string; placements: Placement[] }) => (
  <Column inline="f:1">
    {placements.map(({ rotation, size, ...place }, index) => (
      <Image
        key={index}
        source={{ uri: image }}
        placeholder={false}
        style={[
          { position: 'absolute', width: size, height: size, ...place },
          { transform: [{ rotate: `${rotation}deg` }] },
        ]}
      />
    ))}
  </Column>
);

/** The game's picture, scattered behind a page. */
export const CoupleGameEmojis = memo(function CoupleGameEmojis({ image }: { image?: string }) {
  const { width } = useViewport();
  return (
    <Column aria-hidden pointerEvents="none" inline="@fill ov:hidden">
      <Half image={image} placements={upperHalf(width)} />
      <Half image={image} placements={lowerHalf(width)} />
    </Column>
  );
});
