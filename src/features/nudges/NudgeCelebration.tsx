import { Column, Lottie } from '@/components';
import { Animations } from '@/components/animations';
import { useViewport } from '@/core/theme';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';

/** Plays once over the whole width. Touches go through to the backdrop, which closes it earlier. */
export function NudgeCelebration(_: ModalOptionProps) {
  const { width } = useViewport();
  const { hide } = useModalManager();
  return (
    <Column pointerEvents="none" inline="mt:auto ar:0.8 jc:flex-end">
      <Lottie
        source={Animations.nudge()}
        style={{ width, height: 0.8 * width }}
        onAnimationFinish={hide}
      />
    </Column>
  );
}
