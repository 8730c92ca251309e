import { Column, Lottie } from '@/components';
import { useViewport } from '@/core/theme';
import hearts from '@assets/animations/hearts.json';

/** Hearts that rise over the screen after both partners have answered. */
export function Celebration() {
  const { width } = useViewport();
  return (
    <Column pointerEvents="none" inline="pos:absolute l:-20 b:0 ar:2.1 z:1" style={{ width }}>
      <Lottie
        once
        source={hearts}
        inline="pos:absolute b:0"
        style={{ width, height: width * 1.78 }}
      />
    </Column>
  );
}
