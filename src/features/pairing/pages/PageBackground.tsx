import { Column, CroppedImage, Filler, RightShape } from '@/components';
import { ImageSources } from '@/components/pictures';
import { Colors, useViewport } from '@/core/theme';

interface Props {
  picture: keyof typeof ImageSources;
  /** Between the picture and the lower edge. */
  below?: number;
}

/** A picture in front of the right half of the heart, along the lower edge of a page. */
export function PageBackground({ picture, below = 0 }: Props) {
  const { width } = useViewport();
  return (
    <Column inline="pos:absolute t:220 l:0 r:0 b:0 ov:hidden" style={{ pointerEvents: 'none' }}>
      <Filler min={width > 380 ? 160 : 90} />
      <RightShape color={Colors.highlight} width={width} />
      <Column inline="@bottom" style={{ bottom: below }}>
        <CroppedImage source={ImageSources[picture]} />
      </Column>
    </Column>
  );
}
