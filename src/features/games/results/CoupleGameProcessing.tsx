import { Button, Column, Gap, HeaderButton, Label, Lottie, type PageProps } from '@/components';
import { useViewport } from '@/core/theme';
import drumRoll from '@assets/animations/drumRoll.json';

interface ProcessingProps extends Partial<PageProps> {
  loading: boolean;
  /** Shows the results, or sends the answers again after a failure. */
  reveal: () => void;
  /** Only set if the answers couldn't be sent. */
  leave?: () => void;
}

/** Shown before the results while the answers are being sent. */
export function CoupleGameProcessing({ loading, reveal, leave }: ProcessingProps) {
  const { width } = useViewport();
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <Column inline="f:1 @center ph:20">
        <Lottie loop source={drumRoll} size={width * 0.4} />
        <Label
          title1Bold
          center
          accessibilityRole="header"
          tr="game.results_title"
          inline="mt:30"
        />
      </Column>
      <Button tr="game.results_cta" loading={loading} onPress={reveal} inline="mh:20" />
      <Gap bottom />
      {leave ? <HeaderButton atop icon="closeIcon" onPress={leave} /> : null}
    </Column>
  );
}
CoupleGameProcessing.displayName = 'CoupleGameProcessing';
