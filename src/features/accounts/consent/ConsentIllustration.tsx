import { Column, Image, RightShape } from '@/components';
import { ImageSources } from '@/components/pictures';
import { Colors, useViewport } from '@/core/theme';

const RATIO = 1.36;

/** Cut at its lower edge where there is too little room for it. */
export function ConsentIllustration({ maxHeight }: { maxHeight: number }) {
  const { width } = useViewport();
  const height = Math.min(maxHeight, width / RATIO);
  return (
    <Column inline="ov:hidden" style={{ width, height }}>
      <RightShape color={Colors.primaryColor} height={height} inline="pos:absolute l:60" />
      <Image
        source={ImageSources.MARKETING_CONSENT}
        resizeMode="contain"
        placeholder={false}
        style={{ width, aspectRatio: RATIO }}
      />
    </Column>
  );
}
