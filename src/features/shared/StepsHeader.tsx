import { Column, FadeIn, Filler, HeaderButton, Label, ProgressBar, Row } from '@/components';
import { useSafeDimensions, withAlpha } from '@/core/theme';

const HEIGHT = 85;

/** Keeps the top of a page free for the header. */
export const StepsGap = () => <Filler height={useSafeDimensions().top + HEIGHT} />;

interface Props {
  title?: string;
  subtitle: string;
  color: string;
  /** From 0 to 1; without it only the button is there. */
  progress?: number;
  /** Absent where there is no way back. */
  goBack?: () => void;
}

/** Lies over pages that lead from question to question, and shows how far the user has come. */
export function StepsHeader({ title, subtitle, color, progress, goBack }: Props) {
  const { top } = useSafeDimensions();
  const isShown = progress !== undefined;
  return (
    <Column pointerEvents="box-none" inline="@top ph:20" style={{ paddingTop: top + 10 }}>
      <Row pointerEvents="box-none" inline="mnh:44">
        {goBack ? <HeaderButton icon="backIcon" onPress={goBack} style={{ marginTop: 0 }} /> : null}
        <FadeIn visible={isShown} inline="f:1 ml:12">
          <Label caption1Bold numberOfLines={1} color={color}>
            {title}
          </Label>
          <Label callout numberOfLines={1} color={color}>
            {subtitle}
          </Label>
        </FadeIn>
      </Row>
      <FadeIn visible={isShown}>
        <ProgressBar
          progress={progress}
          color={color}
          unfilledColor={withAlpha(color, 0.5)}
          borderRadius={2}
          inline="mt:10"
        />
      </FadeIn>
    </Column>
  );
}
