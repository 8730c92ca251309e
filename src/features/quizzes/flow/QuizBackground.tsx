import { Column, FadeIn, Filler, Gap, RightShape } from '@/components';
import { Colors, useViewport } from '@/core/theme';

/** Stands behind the statements. */
export function QuizBackground({ show }: { show: boolean }) {
  const { width } = useViewport();
  return (
    <Column aria-hidden pointerEvents="none" inline="@fill ov:hidden">
      <FadeIn visible={show} inline="f:1">
        <Gap top />
        <Filler height={84} />
        <RightShape color={Colors.passion3} width={width} />
      </FadeIn>
    </Column>
  );
}
